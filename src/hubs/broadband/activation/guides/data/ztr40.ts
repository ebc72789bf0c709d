import { commonScreens } from './commonScreens';
import { content, type Steps } from './step';
import { plain, type StepSet, toSteps } from './stepSets';

const { tips, whatYouNeed, phoneSelectionCommon } = commonScreens;

const page = 'zuviz3.hubOnboarding.Fttp.ztr40.setupInstructions';
const pod = (number: number) => `zuviz3.fttp.ztr40.setupInstructions.step${number}`;
const noted = (number: number) => ({ pod: pod(number), section: `${pod(number)}.additionalInfo` });

const pluggingIn = [noted(1), noted(2), plain(pod(3))];
const withLandline = [
  ...pluggingIn,
  { ...noted(4), customImageHeight: { height: 300 } },
  plain(pod(5)),
];

const sets = {
  NO_LANDLINE: [page, [...pluggingIn, noted(4)]],
  LANDLINE: [page, [...withLandline, plain(pod(6))]],
  ROI_LANDLINE: [page, withLandline],
} satisfies Record<string, StepSet>;

const placementTips = 'zuviz3.hubonboarding.placementTips.ztr40';
const pack = content(
  'zuviz3.hubOnboarding.contentsPack.fttp',
  'zuviz3.hubonboarding.contentspack.fttp.ztr40',
  'zuviz3.AdditionalSectionInfo.first',
);

/** The guides for a Ztr40 with any type of line. The Irish landline guide is one step shorter. */
export const ztr40Screens = {
  SETTINGS_WILL_BE_COPIED: tips(
    'WHAT_YOU_NEED',
    'zuviz3.hubonboarding.previousSettings.ztr40.pod',
    'zuviz3.hubOnboarding.previousSettings',
  ),
  WHAT_YOU_NEED: whatYouNeed('WIFI_PLACEMENT_TIPS', pack),
  WIFI_PLACEMENT_TIPS: tips('HAS_LANDLINE_PROMPT', placementTips),
  HAS_LANDLINE_PROMPT: phoneSelectionCommon('LANDLINE_STEP_1', 'NO_LANDLINE_STEP_1'),

  ROI_WHAT_YOU_NEED: whatYouNeed('ROI_WIFI_PLACEMENT_TIPS', pack),
  ROI_WIFI_PLACEMENT_TIPS: tips('ROI_HAS_LANDLINE_PROMPT', placementTips),
  ROI_HAS_LANDLINE_PROMPT: phoneSelectionCommon('ROI_LANDLINE_STEP_1', 'NO_LANDLINE_STEP_1'),

  ...toSteps(sets),
} satisfies Steps;
