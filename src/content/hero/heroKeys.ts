/**
 * The keys of the content headers that hubs can show. The app itself only chooses the defaults and
 * `LumiraPreactive`. Personalisation can choose any key.
 */
export const HeroComponentKeys = {
  LumiraActive: 'zelt_active',
  LumiraPreactive: 'zelt_preactive',
  homeScreenDefaultGBR: 'default',
  homeScreenDefaultROI: 'default_roi',
  tvScreenDefaultGBR: 'tv_default',
  tvScreenDefaultROI: 'tv_default_roi',
  vendraScreenDefaultGBR: 'tv_vendra_default',
  vendraScreenDefaultROI: 'tv_vendra_default_roi',
  broadbandScreenDefaultGBR: 'bb_default',
  broadbandScreenDefaultROI: 'bb_default',
  TallisActive: 'zelt_active_tallis',
  TallisPreactive: 'zelt_preactive_tallis',
  TvPreactiveWithOrvoGo: 'tv_preactive_with_orvogo',
  TvPreactiveWithoutOrvoGoIOS: 'tv_preactive_without_orvogo_ios',
  TvPreactiveWithoutOrvoGoAndroid: 'tv_preactive_without_orvogo_android',
} as const;

export type HeroLocation = 'homeScreen' | 'tvScreen' | 'vendraScreen' | 'broadbandScreen';

type Facts = {
  location: HeroLocation;
  isROI?: boolean;
  /** The key that personalisation has chosen for this hub. */
  personalKey?: string;
  userHasPreactiveLumira: boolean;
};

/** Returns the key of the content header to show. The first rule that applies wins. */
export function chooseHeroKey({ location, isROI, personalKey, userHasPreactiveLumira }: Facts) {
  if (userHasPreactiveLumira) return HeroComponentKeys.LumiraPreactive;
  return personalKey || HeroComponentKeys[`${location}Default${isROI ? 'ROI' : 'GBR'}`];
}

const white = 'zuviz3_zelt_content_header_white';

const LumiraHeaderMediaKeys: Partial<Record<string, string>> = {
  pink: 'zuviz3_zelt_content_header_pink',
  black: 'zuviz3_zelt_content_header_black',
  blue: 'zuviz3_zelt_content_header_blue',
  green: 'zuviz3_zelt_content_header_green',
  white,
};

/** Returns the key of the video that shows a Lumira set in the customer's colour. */
export const chooseLumiraMediaKey = (colour?: string | null) =>
  LumiraHeaderMediaKeys[colour ?? ''] ?? white;
