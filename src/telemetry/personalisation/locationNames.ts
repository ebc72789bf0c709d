/**
 * The id of the TV hub's hero. The hub also sends the id to the gateway, as the reference of a
 * component.
 */
export const personalisationComponents = { tvScreenHero1: 'my_orvo_tv.hero.no_1' } as const;

const target = <Name extends string>(name: Name) => `orvo.ux.target.${name}` as const;

/**
 * All locations whose content the personalisation service chooses, with their names in production.
 */
export const locationNames = {
  isEligibleForDigitalDowngrade: target('user.is.eligible.for.digital.downgrade'),
  homeScreenOffers1: target('My_Orvo.recommendation.no_1'),
  homeScreenOffers2: target('My_Orvo.recommendation.no_2'),
  homeScreenOffers3: target('My_Orvo.recommendation.no_3'),
  homeScreenOffers4: target('My_Orvo.recommendation.no_4'),
  homeScreenOffers5: target('My_Orvo.recommendation.no_5'),
  tvScreenHelpTile: target('recommended.help.tv.ids'),
  tvOffers: target('recommended.offers.tv.ids'),
  broadbandOffers: target('recommended.offers.broadband.ids'),
  mobileMoreForYouOffers: target('recommended.offers.mobile.ids'),
  vip: target('My_Orvo.vip'),
  mobilehelpTile: target('recommended.help.mobile.ids'),
  homeScreenHero: target('My_Orvo.hero'),
  homeScreenHero1: target('my_orvo_home.hero.no_1'),
  homeScreenHero2: target('my_orvo_home.hero.no_2'),
  homeScreenHero3: target('my_orvo_home.hero.no_3'),
  homeScreenHero4: target('my_orvo_home.hero.no_4'),
  showHeroCarousel: target('My_Orvo.hero.is.carousel'),
  tvScreenHero1: target(personalisationComponents.tvScreenHero1),
  tvScreenHero2: target('my_orvo_tv.hero.no_2'),
  tvScreenHero3: target('my_orvo_tv.hero.no_3'),
  tvScreenHero4: target('my_orvo_tv.hero.no_4'),
  tvScreenHero: target('tv_hub.hero'),
  broadbandScreenHero: target('bb_hub.hero'),
  hubOnboardingEntry: target('bb_hub.onboarding'),
  vendraScreenHero: target('my_orvo_tv.hero'),
  recontractingOffer: target('my_orvo_home.recontracting'),
  hubOnboardingActivated: target('bb_hub.onboarding_activated'),
  dismissCustomerGuidanceTile: target('My_Orvo.customer_guidance.dismissal'),
  productSettingsRecontract: target('product-settings.recontract'),
  homeScreenStory1: 'my_orvo_home.stories_1',
  homeScreenStory2: 'my_orvo_home.stories_2',
  homeScreenStory3: 'my_orvo_home.stories_3',
  homeScreenStory4: 'my_orvo_home.stories_4',
  homeScreenStory5: 'my_orvo_home.stories_5',
  homeScreenStory6: 'my_orvo_home.stories_6',
  homeScreenStory7: 'my_orvo_home.stories_7',
  homeScreenStory8: 'my_orvo_home.stories_8',
  homeScreenStory9: 'my_orvo_home.stories_9',
  homeScreenStory10: 'my_orvo_home.stories_10',
  dismissTaskListItem: target('taskList.dismissal'),
  vendraTasklistEntrypoint: target('my_orvo_tv.taskList'),
} as const;

export type LocationKey = keyof typeof locationNames;
export type LocationName = (typeof locationNames)[LocationKey];
