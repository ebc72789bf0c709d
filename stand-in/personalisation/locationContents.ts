import { TaskListId } from 'core/store/uiSlice';
import type { LocationKey } from 'telemetry/personalisation/locationNames';
import { canGetFaster, holds } from '../personas/holds';
import type { Persona } from '../personas/persona';

/** A customer, and the attributes that the app has stored for them. */
export type Visitor = { persona: Persona; attributes: Partial<Record<string, string>> };

/**
 * The content for a location, or a function that returns it. Without content, the app uses its
 * default.
 */
type Content = string | ((visitor: Visitor) => string | false | undefined);
type Contents = Partial<Record<LocationKey, Content>>;

const ids = (...journeys: string[]) => JSON.stringify(journeys);
const slide = (name: string) => `zuviz3.homepage.hero.${name}`;
const tvSlide = (name: string) => `zuviz3.tvscreen.hero.${name}`;

const isIrish = ({ persona }: Visitor) => persona.locale === 'en-IE';
const upgrade = (visitor: Visitor) => ids(`${isIrish(visitor) ? 'roi' : 'gbr'}:upgrade-default`);

const hubOnboardingEntry = ({ attributes }: Visitor) =>
  !attributes.bb_hub_onboarding && 'orvo-broadband-hub-onboarding';

const vendraTasklistEntrypoint = ({ attributes }: Visitor) =>
  !attributes[TaskListId.TRIPLE_PLAY_ONBOARDING] && TaskListId.TRIPLE_PLAY_ONBOARDING;

/** Returns the hero about Orvo Cinema for customers who have it, and the other one for the rest. */
const cinemaOr =
  (hero: string): Content =>
  ({ persona }) =>
    holds(persona, 'MOV_COMP') ? 'cinema_season' : hero;

const welcomeGift = ({ persona }: Visitor) =>
  !persona.claimedRewards.has('FILM_TO_KEEP') && 'FILM_TO_KEEP';

const everyone: Contents = {
  showHeroCarousel: 'false',
  homeScreenOffers1: upgrade,
  homeScreenOffers2: ({ persona }) => !persona.me.portfolio?.mobile && ids('sim-deals'),
  tvOffers: upgrade,
  broadbandOffers: ({ persona }) =>
    canGetFaster(persona) ? ids('faster-fibre', 'moving-home') : ids('moving-home'),
  mobileMoreForYouOffers: upgrade,
  tvScreenHelpTile: ids('help-and-support'),
  mobilehelpTile: ids('help-and-support'),
  isEligibleForDigitalDowngrade: ({ persona }) => String(Boolean(persona.me.portfolio?.tv)),
  hubOnboardingActivated: ({ attributes }) => attributes.bb_hub_onboarding,
};

/** By customer id: content that replaces or extends the content for everyone. */
const byCustomer: Record<string, Contents> = {
  amara: {
    showHeroCarousel: 'true',
    homeScreenHero1: slide('defaultUk'),
    homeScreenHero2: ({ persona }) => !holds(persona, 'TV_BT_SPORT') && slide('europeanNights'),
    homeScreenHero3: slide('lastKeeper'),
    homeScreenHero4: slide('wifi'),
    homeScreenStory1: 'new-on-tv',
    homeScreenStory2: 'match-day',
    homeScreenStory3: 'wifi-tips',
    homeScreenStory4: 'your-rewards',
    homeScreenStory5: 'wildlife',
    tvScreenHero1: tvSlide('defaultUk'),
    tvScreenHero2: tvSlide('lastKeeper'),
    tvScreenHero3: tvSlide('deals'),
    vip: welcomeGift,
    homeScreenOffers2: ids('moving-home'),
  },
  niamh: {
    tvScreenHero1: tvSlide('cinema'),
    vip: welcomeGift,
    recontractingOffer: 'tp_eoc',
    productSettingsRecontract: 'tp_eoc',
  },
  carys: {
    homeScreenHero: cinemaOr('lumira_guide'),
    vendraScreenHero: cinemaOr('lumira_guide'),
    vendraTasklistEntrypoint,
    hubOnboardingEntry,
  },
  // Covers the locations that no other customer has.
  gwen: {
    homeScreenStory6: 'wifi-tips',
    homeScreenStory7: 'wildlife',
    homeScreenStory8: 'new-on-tv',
    homeScreenStory9: 'match-day',
    homeScreenStory10: 'your-rewards',
    homeScreenOffers4: ids('full-bars'),
    homeScreenOffers5: ids('moving-home'),
    tvScreenHero: cinemaOr('tv_default'),
    broadbandScreenHero: 'bb_default',
  },
  isla: { hubOnboardingEntry },
  jamie: {
    // The hub uses this value as the key of its hero. The offer disappears once Jamie has
    // registered his interest or has broadband.
    broadbandScreenHero: ({ persona, attributes }) =>
      !attributes.fttp_interest &&
      !persona.me.portfolio?.broadband &&
      'register_interest_fttp_hero',
  },
  euan: { vendraTasklistEntrypoint },
};

export function choose(location: LocationKey, visitor: Visitor): string | undefined {
  const content = byCustomer[visitor.persona.id]?.[location] ?? everyone[location];
  return (typeof content === 'function' ? content(visitor) : content) || undefined;
}
