const everywhere = ['dev', 'dev-stable', 'fennick', 'qa'];
const notInFennick = ['dev', 'dev-stable', 'qa'];
const notInDev = ['dev-stable', 'fennick', 'qa'];
const devAndFennick = ['dev', 'fennick'];
const devStableAndQa = ['dev-stable', 'qa'];
const dev = ['dev'];
const fennick = ['fennick'];
const qa = ['qa'];

/** Pages that are tested before they go live, with the content environments that test them. */
const pages = {
  '/myaccount/tv/tv-pin': everywhere,
  '/hub/tv/?locale=en-ie': everywhere,
  '/hub/broadband-talk?locale=en-ie': everywhere,
  '/hub/mobile?locale=en-ie': everywhere,
  '/hub?locale=en-ie': everywhere,
  '/help': everywhere,
  '/myaccount/tv/manage-devices': everywhere,
  '/bill': everywhere,
  '/myaccount/mobile': everywhere,
  '/servicechecker': everywhere,
  '/hub/tv/your-package': everywhere,
  '/help/servicestatus': everywhere,
  '/hub/broadband-talk': everywhere,
  '/lumira': everywhere,
  '/mybroadband': everywhere,
  '/shop/choose?start=activate-talk-bastel': everywhere,
  '/shop/choose?start=add-tv-cinema&ec=true&DCMP=kova_cinema_push': everywhere,
  '/shop/choose?shortCode=add-broadband-and-talk-no-boost&ec=true&irct=bns-shop-sabb-customer&r=b':
    everywhere,
  '/hub?irct=kova-hero-level0': everywhere,
  '/': everywhere,
  '/myaccount/tv/card-pairing': everywhere,
  '/hub': everywhere,
  '/shop/choose?start=get-dtv': everywhere,
  '/api/v1/orvocon': everywhere,
  '/api/v1/': everywhere,
  '/shop/choose?shortCode=join-broadband-and-talk-no-boost&irct=bns-bbt-sticky-sf': everywhere,
  '/myaccount/bill/pay': everywhere,
  '/community/bounce/helpforum?successUrl=https://community.staging.orvo.example/my-orvo-app':
    everywhere,
  '/shop/start/join-broadband-and-talk': everywhere,
  '/broadbandbastel/?ec=true': everywhere,
  '/bill/mobile': everywhere,
  '/myaccount/bill/change-payment-date': everywhere,
  '/hub/apps': everywhere,
  '/myaccount/bill/change-payment-method': everywhere,
  '/shop/choose?start=add-broadband-and-talk&ec=true&irct=kova-bbhub-upgrade': everywhere,
  '/shop/choose?start=broadband-and-talk-provide&locale=en-ie&ec=true': everywhere,
  '/hub/tv/your-package?locale=en-ie': everywhere,
  '/hub/apps?locale=en-ie': everywhere,
  '/onboard/agreement?agreementRef={orvo.user.zelt.pre_signed.agreement.ref}': everywhere,
  '/myorvo/broadband?r=b': everywhere,
  '/hub/mobile': everywhere,
  '/protect': everywhere,
  '/tv-packs?irct=myorvo-app-native-vendra-level-one': everywhere,
  '/home-setup?irct=myorvo-app-native-vendra-level-one': everywhere,
  '/hub/tv': notInFennick,
  '/shop/choose?intent=change-broadband-and-talk&variant=fttp&ec=true': notInFennick,
  '/myaccount/bill': notInFennick,
  '/shop/choose?start=add-tv-cinema&ec=true&irct=myorvo-kova-recs-gbr-upgrade-cinema&ignore=this':
    notInFennick,
  '/shop/choose?shortCode=add-broadband-and-talk&ec=true': notInFennick,
  '/shop/choose?start=add-tv-sports&ec=true&irct=myorvo-kova-recs-gbr-upgrade-sports&ignore=this':
    notInFennick,
  '/myaccount/bb-and-talk/talk-bastel': notInFennick,
  '/help/articles/orvo-lumira-netflix': notInFennick,
  '/message-centre/contracts': notInFennick,
  '/myaccount/mymessages/documents': notInFennick,
  '/orvo-events': notInFennick,
  '/manage/bill/reinstate?irct=myorvo-app-actions-triple-play-blocked': notInFennick,
  '/myaccount/mobile/debt?irct=myorvo-app-actions-mobile-blocked': notInFennick,
  '/help/articles/broadband-speeds-explained?irct=myorvo-app-actions-gbr:bb-early-life':
    notInFennick,
  '/help/articles/broadband-speeds-explained-roi?irct=myorvo-app-actions-roi:bb-early-life':
    notInFennick,
  '/gb/app/orvo-mobile-tv/id1000000001?ct=myorvo-app-ios': notInFennick,
  '/store/apps/details?id=com.orvo.mobiletv&referrer=myorvo-app-android': notInFennick,
  '/myaccount/mobile/activate-sim/?irct=myorvo-app-actions-sim-activation': notInFennick,
  '/bill/zelt': notInFennick,
  '/hub?irct=kova-hero-level0-hub': notInFennick,
  '/shop/choose?shortCode=recontract&irct=myorvo-app-actions-dtv-recontracting': notInFennick,
  '/shop/choose?shortCode=recontract&irct=myorvo-app-actions-bb-ooc': notInFennick,
  '/shop/choose?shortCode=recontract&irct=myorvo-app-actions-dtv-ooc': notInFennick,
  '/shop/choose?shortCode=recontract&irct=myorvo-app-actions-tripleplay-ooc': notInFennick,
  '/shop/choose?shortCode=recontract&irct=myorvo-app-actions-tripleplay-recontracting':
    notInFennick,
  '/shop/choose?shortCode=recontract&irct=myorvo-app-actions-bb-recontracting': notInFennick,
  '/shop/choose?intent=change-broadband-and-talk&variant=fttp&ec=true&irct=myorvo-app-actions-bb-regrade':
    notInFennick,
  '/help/home/orvo-tv': notInFennick,
  '/myaccount/mobile/device': notInFennick,
  '/hub?irct=kova-tv-hero-sale-hub': notInFennick,
  '/hub?irct=kova-hero-nonvip-hub': notInFennick,
  '/hub?irct=kova-hero-vip-hub': notInFennick,
  '/hub?irct=kova-hero-default-hub': notInFennick,
  '/mymessages/documents': devAndFennick,
  '/mymessages/contracts': devAndFennick,
  '/myorvo/tv': devAndFennick,
  '/shop/choose?start=add-tv-sports&ec=true&urn=SPOGOLVIP': devAndFennick,
  '/hub/': devAndFennick,
  '/onboard/agreement': devAndFennick,
  '/lumira/orvo-live': notInDev,
  '/ordertracking': notInDev,
  '/mobile-bill': notInDev,
  '/myaccount/mobile/stashpot': notInDev,
  '/myaccount/my-details': notInDev,
  '/protect/buy/quote': notInDev,
  '/protect/smart-home-devices': notInDev,
  '/protect/smart-home-insurance': notInDev,
  '/protect/welcome': notInDev,
  '/shop/mobile/phones': notInDev,
  '/ordertracking/': devStableAndQa,
  '/ordertracking?irct=myorvo-app-actions-no-visit-booked': devStableAndQa,
  '/shop/mobile': devStableAndQa,
  '/productsettings/mobile/sim/x': dev,
  '/productsettings/tv': dev,
  '/productsettings/streaming-tv': dev,
  '/myaccount/bb-and-talk/broadband-bastel': dev,
  '/shop/choose/talk-bastel/activate': dev,
  '/help/home/broadband/security-and-protection/mcafee/managing-mcafee/articles/mcafee-internet-security-suite':
    dev,
  '/help/home/broadband/orvo-broadband-equipment/orvo-hub/setting-up-my-orvo-hub/articles/set-up-hub-which-orvo-hub-do-you-have':
    dev,
  '/help/home/broadband': dev,
  '/mydetails': dev,
  '/mydetails/account-info': dev,
  '/myorders': dev,
  '/hub/tv?dr=s': dev,
  '/deals/customer?irct=myorvo-kova-recs-gbr-upgrade-default': dev,
  '/broadband/buy?sc=broadband-fibre-100&irct=kova-bbhubhero-upgrade-uk': dev,
  '/broadband/buy?sc=broadband-fibre-100&irct=kova-bbhubwifiample-upgrade-uk': dev,
  '/broadband/buy/?sc=buy-broadband&irct=kova-bbhubgaming-upgrade-uk': dev,
  '/broadband/buy/?sc=buy-broadband&irct=kova-bbhubgamingsecondary-upgrade-uk': dev,
  '/broadband/buy/?sc=buy-broadband&irct=kova-bbhubfullfibre-upgrade-uk': dev,
  '/broadband/buy?sc=buy-broadband': dev,
  '/broadband/buy/?sc=broadband-ultrafast&irct=kova-bbhub-upgrade-u': dev,
  '/bill/streaming-tv': dev,
  '/bill/tv-broadband-talk': dev,
  '/bill/tv-broadband-talk/make-payment': dev,
  '/bill/tv-broadband-talk/change-payment-due-date': dev,
  '/bill/tv-broadband-talk/change-payment-method': dev,
  '/help/servicestatus/mobile': dev,
  '/ie/lumira': dev,
  '/lumira/buy/personalise-orvo-lumira?sc=lumira-small-48m': dev,
  '/lumira/buy/personalise-orvo-lumira?irct=roi-lumiraHome-lumira-hero-sizes-medium': dev,
  '/lumira/buy/partner/welcome?sc=tv-partner&partnerUrn=1234': dev,
  '/home-move': dev,
  '/shop/choose/recontract/bundle?irct=myorvo-app-actions-tripleplay-recontracting': dev,
  '/help/home/orvo-talk': dev,
  '/help/orvo-protect': dev,
  '/help/home': dev,
  '/help/home/orvo-tv/orvo-tv-brio': dev,
  '/help/home/orvo-tv/orvo-tv-brio/using-orvo-brio': dev,
  '/help/home/orvo-tv/orvo-tv-tallis/setting-up-orvo-tallis/articles/setting-up-orvo-tallis': dev,
  '/help/home/orvo-tv/orvo-tv-tallis/using-orvo-tallis': dev,
  '/help/home/orvo-tv/orvo-tv-lumira/setting-up-orvo-lumira/articles/setting-up-orvo-lumira': dev,
  '/dev?name={orvo.user.profile.name.first}': dev,
  '/hub/mobile/stashpot': dev,
  '/help/articles/orvo-mobile-activate-your-sim': dev,
  '/help/articles/setting-up-orvo-brio': dev,
  '/help/articles/mcafee-internet-security-suite': dev,
  '/ie/shop/mobile/plans': dev,
  '/shop/mobile/plans': dev,
  '/shop/mobile/deals': dev,
  '/shop/mobile/phones/apple/apple-iphone-14?colour=Blue&capacity=128GB?irct=myorvo-deals-ios': dev,
  '/shop/mobile/phones/samsung/samsung-galaxy-s23-5g?colour=Phantom-Black&capacity=128GB?irct=myorvo-deals-android':
    dev,
  '/productsettings/mobile': dev,
  '/hub/mobile/device/%%ID%%/device': dev,
  '/productsettings/mobile/hub/mobile/manage/%%ID%%': dev,
  '/hub/mobile/device/%%ID%%/my-swap': dev,
  '/productsettings/mobile/sim/%%serviceInstanceId%%': dev,
  '/productsettings/mobile/hub/mobile': dev,
  '/productsettings/mobile/hub/mobile?access=esim-trial': dev,
  '/productsettings/mobile/hub/mobile/manage/%%serviceInstanceId%%': dev,
  '/hub/mobile/activate-sim/%%serviceInstanceId%%': dev,
  '/productsettings/mobile/activate-sim/%%serviceInstanceId%%': dev,
  '/sim/%%simIndex%%/plan-data-settings': dev,
  '/sim/%%simIndex%%/switching-number': dev,
  '/sim/%%simIndex%%/replacement-sim': dev,
  '/sim/%%simIndex%%/manage-roaming': dev,
  '/sim/%%simIndex%%/esim-install-help': dev,
  '/productsettings/mobile/sim/%%serviceInstanceId%%/replacement-sim': dev,
  '/hub/mobile/sim/%%serviceInstanceId%%/replace-sim/order?simType=esim': dev,
  '/productsettings/mobile/manage-sim-plan/replacement-sim/%%serviceInstanceId%%?orderSim=true':
    dev,
  '/productsettings/bb-and-talk/advanced-security': dev,
  '/productsettings/bb-and-talk/advanced-security/disable-wifi': dev,
  '/productsettings/mobile/activate-sim': dev,
  '/productsettings/mobile/link-orvo-id': dev,
  '/shop/mobile/phones?app=true': dev,
  '/tv': dev,
  '/ie/lumira?irct=tv-lumira-explore': dev,
  '/tv/tallis': dev,
  '/help/home?openAssistantMaximised=true': dev,
  '/myorvo/linked?successUrl=https://www.orvo.example/partyid-linking-success': dev,
  '/bill/lumira': fennick,
  '/?start=join-zelt': fennick,
  '/api/v1/my-messages-read/': fennick,
  '/personalise-orvo-lumira': fennick,
  '/trials/mydetails': qa,
};

/** Pages with a server of their own, and the build setting that contains the server's address. */
const servedApart: Partial<Record<keyof typeof pages, string>> = {
  '/mybroadband': 'STAGING_PAGES_ORIGIN',
  '/help/servicestatus': 'STAGING_PAGES_ORIGIN',
  '/help/home/orvo-tv': 'STAGING_PAGES_ORIGIN',
  '/trials/mydetails': 'STAGING_PAGES_ORIGIN',
  '/hub': 'HUB_PAGES_ORIGIN',
  '/hub/tv': 'HUB_PAGES_ORIGIN',
  '/': 'START_PAGE_ORIGIN',
  '/api/v1/orvocon': 'APP_API_ORIGIN',
  '/api/v1/': 'APP_API_ORIGIN',
  '/api/v1/my-messages-read/': 'APP_API_ORIGIN',
  '/help/articles/broadband-speeds-explained?irct=myorvo-app-actions-gbr:bb-early-life':
    'LIVE_PAGES_ORIGIN',
  '/help/articles/broadband-speeds-explained-roi?irct=myorvo-app-actions-roi:bb-early-life':
    'LIVE_PAGES_ORIGIN',
  '/hub?irct=kova-hero-level0': 'LIVE_PAGES_ORIGIN',
  '/community/bounce/helpforum?successUrl=https://community.staging.orvo.example/my-orvo-app':
    'IDENTITY_PAGES_ORIGIN',
  '/myorvo/linked?successUrl=https://www.orvo.example/partyid-linking-success':
    'IDENTITY_PAGES_ORIGIN',
  '/gb/app/orvo-mobile-tv/id1000000001?ct=myorvo-app-ios': 'APP_STORE_ORIGIN',
  '/store/apps/details?id=com.orvo.mobiletv&referrer=myorvo-app-android': 'PLAY_STORE_ORIGIN',
  '/dev?name={orvo.user.profile.name.first}': 'OUTSIDE_PAGES_ORIGIN',
  '/tv-packs?irct=myorvo-app-native-vendra-level-one': 'TV_PAGES_ORIGIN',
  '/home-setup?irct=myorvo-app-native-vendra-level-one': 'TV_PAGES_ORIGIN',
  '/sim/%%simIndex%%/plan-data-settings': 'MOBILE_SETTINGS_ORIGIN',
  '/sim/%%simIndex%%/switching-number': 'MOBILE_SETTINGS_ORIGIN',
  '/sim/%%simIndex%%/replacement-sim': 'MOBILE_SETTINGS_ORIGIN',
  '/sim/%%simIndex%%/manage-roaming': 'MOBILE_SETTINGS_ORIGIN',
  '/sim/%%simIndex%%/esim-install-help': 'MOBILE_SETTINGS_ORIGIN',
  '/ie/shop/mobile/plans': 'IRISH_PLANS_ORIGIN',
};

export type UrlOverride = {
  path: string | RegExp;
  /**
   * The build setting that contains the address of the test deployment. If it is not set, the site
   * serves the page.
   */
  origin: string;
};

const together = 'TEST_PAGES_ORIGIN';

/** In the "dev" environment, these patterns cover all other pages of a section. */
const families: readonly UrlOverride[] = [
  { path: /\/productsettings\/mobile\/stashpot/, origin: together },
  { path: /\/my-messages/, origin: together },
  { path: /\/myorvo\/tv/, origin: together },
  { path: /\/broadband\/buy/, origin: together },
  { path: /\/lumira\/orvo-live/, origin: together },
  { path: /\/recontracting/, origin: together },
  { path: /\/moving-home/, origin: together },
  { path: /\/help\/home\/orvo-mobile/, origin: together },
  { path: /\/protect/, origin: together },
  { path: /\/lumira\/buy/, origin: together },
  { path: /\/serviceSignup\/accountmanagement/, origin: 'IDENTITY_PAGES_ORIGIN' },
];

const overridesIn = (environment: string): UrlOverride[] =>
  Object.entries(pages)
    .filter(([, environments]) => environments.includes(environment))
    .map(([path]) => ({ path, origin: servedApart[path as keyof typeof pages] ?? together }));

const devOverrides = [...overridesIn('dev'), ...families];

/** The overrides of each content environment. The first match applies. */
export const urlEnvironmentLookups: Partial<Record<string, readonly UrlOverride[]>> = {
  dev: devOverrides,
  preview: devOverrides,
  'dev-stable': overridesIn('dev-stable'),
  fennick: overridesIn('fennick'),
  qa: overridesIn('qa'),
};
