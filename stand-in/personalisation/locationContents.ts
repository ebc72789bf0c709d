import { mBoxValues } from 'config/copy/customerActions';
import type { Customer } from 'core/gateway/schema';
import { TaskListId } from 'core/store/uiSlice';
import type { LocationKey } from 'telemetry/personalisation/locationNames';
import { canGetFaster, holds } from '../personas/holds';

/** A customer, and the attributes that the app has stored for them. */
export type Visitor = {
  persona: {
    me: Customer;
    locale: string;
    claimedRewards: Set<string>;
    settledHighlights: Set<string>;
    locationContents: LocationContents;
  };
  attributes: Partial<Record<string, string>>;
};

/**
 * The content for a location, or a function that returns it. Without content, the app uses its
 * default.
 */
type Content = string | ((visitor: Visitor) => string | false | undefined);
export type LocationContents = Partial<Record<LocationKey, Content>>;

export const ids = (...journeys: string[]) => JSON.stringify(journeys);
export const homeSlide = (name: string) => `zuviz3.homepage.hero.${name}`;
export const tvSlide = (name: string) => `zuviz3.tvscreen.hero.${name}`;

const isIrish = ({ persona }: Visitor) => persona.locale === 'en-IE';
const upgrade = (visitor: Visitor) => ids(`${isIrish(visitor) ? 'roi' : 'gbr'}:upgrade-default`);

export const hubOnboardingEntry = ({ attributes }: Visitor) =>
  !attributes.bb_hub_onboarding && 'orvo-broadband-hub-onboarding';

export const vendraTasklistEntrypoint = ({ attributes }: Visitor) =>
  !attributes[TaskListId.TRIPLE_PLAY_ONBOARDING] && TaskListId.TRIPLE_PLAY_ONBOARDING;

/** Returns the hero about Orvo Cinema for customers who have it, and the other one for the rest. */
export const cinemaOr =
  (hero: string): Content =>
  ({ persona }) =>
    holds(persona, 'MOV_COMP') ? 'cinema_season' : hero;

export const welcomeGift = ({ persona }: Visitor) =>
  !persona.claimedRewards.has('FILM_TO_KEEP') && 'FILM_TO_KEEP';

export const renewal = ({ persona }: Visitor) =>
  !persona.settledHighlights.has('RECONTRACTING') && mBoxValues.TRIPLE_PLAY_END_OF_CONTRACT;

/** What customers see at the locations for which they have no content of their own. */
const defaults: LocationContents = {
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

export function choose(location: LocationKey, visitor: Visitor): string | undefined {
  const content = visitor.persona.locationContents[location] ?? defaults[location];
  return (typeof content === 'function' ? content(visitor) : content) || undefined;
}
