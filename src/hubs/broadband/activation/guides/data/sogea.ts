import { commonScreens } from './commonScreens';
import { content, type Steps } from './step';
import { closing, plain, type StepSet, subtitled, toSteps } from './stepSets';

const { tips, portSelection, whatYouNeed, phoneSelectionCommon } = commonScreens;

// The content has the page keys "Landline" and "NoLandline" the wrong way round, so they are
// swapped here.
const sets = {
  SOGEA_ONEPORT_LANDLINE: [
    'zuviz3.hubOnboarding.Sogea.OnePort.NoLandline',
    [
      plain('zuviz3.sogea.oneport.landline.step1'),
      plain('zuviz3.sogea.oneport.landline.step2'),
      subtitled('zuviz3.sogea.oneport.nolandline.step3'),
      closing('zuviz3.sogea.oneport.nolandline.step4'),
    ],
  ],
  SOGEA_ONEPORT_NOLANDLINE: [
    'zuviz3.hubOnboarding.Sogea.OnePort.Landline',
    [
      plain('zuviz3.sogea.oneport.landline.step1'),
      plain('zuviz3.sogea.oneport.landline.step2'),
      closing('zuviz3.sogea.oneport.landline.step3'),
    ],
  ],
  SOGEA_TWOVERTICALPORT_LANDLINE: [
    'zuviz3.hubOnboarding.Sogea.TwoVerticalPort.NoLandline',
    [
      plain('zuviz3.sogea.twoverticalport.landline.step1'),
      plain('zuviz3.sogea.twoverticalport.landline.step2'),
      subtitled('zuviz3.sogea.oneport.nolandline.step3'),
      closing('zuviz3.sogea.twoverticalport.nolandline.step4'),
    ],
  ],
  SOGEA_TWOVERTICALPORT_NOLANDLINE: [
    'zuviz3.hubOnboarding.Sogea.TwoVerticalPort.Landline',
    [
      plain('zuviz3.sogea.twoverticalport.landline.step1'),
      plain('zuviz3.sogea.twoverticalport.landline.step2'),
      closing('zuviz3.sogea.twoverticalport.landline.step3'),
    ],
  ],
  SOGEA_TWOHORIZONTALPORT_LANDLINE: [
    'zuviz3.hubOnboarding.Sogea.TwoHorizontalPort.NoLandline',
    [
      plain('zuviz3.sogea.twohorizontalport.landline.step1'),
      plain('zuviz3.sogea.twohorizontalport.landline.step2'),
      subtitled('zuviz3.sogea.oneport.nolandline.step3'),
      closing('zuviz3.sogea.twohorizontalport.nolandline.step4'),
    ],
  ],
  SOGEA_TWOHORIZONTALPORT_NOLANDLINE: [
    'zuviz3.hubOnboarding.Sogea.TwoHorizontalPort.Landline',
    [
      plain('zuviz3.sogea.twohorizontalport.landline.step1'),
      plain('zuviz3.sogea.twohorizontalport.landline.step2'),
      closing('zuviz3.sogea.twohorizontalport.landline.step3'),
    ],
  ],
} satisfies Record<string, StepSet>;

const pack = (ports: 'oneport' | 'twoport') =>
  content(
    'zuviz3.hubOnboarding.contentsPack.sogea',
    `zuviz3.hubonboarding.contentspack.sogea.${ports}`,
    'zuviz3.hubonboarding.contentspack.section',
  );

/** Broadband without a phone service on the copper line (SOGEA). Phones plug into the hub. */
export const sogeaScreens = {
  SOGEA_INSTALLATION: tips('SOGEA_PORT_SELECTION'),
  SOGEA_PORT_SELECTION: portSelection('zuviz3.hubonboarding.portselection.sogeaa'),

  'zuviz3.sogea.oneport.landline.step1': whatYouNeed(
    'SOGEA_ONEPORT_PHONE_SELECTION',
    pack('oneport'),
  ),
  SOGEA_ONEPORT_PHONE_SELECTION: phoneSelectionCommon(
    'SOGEA_ONEPORT_LANDLINE_STEP_1',
    'SOGEA_ONEPORT_NOLANDLINE_STEP_1',
  ),

  'zuviz3.sogea.twoverticalport.landline.step1': whatYouNeed(
    'SOGEA_TWOVERTICALPORT_PHONE_SELECTION',
    pack('twoport'),
  ),
  SOGEA_TWOVERTICALPORT_PHONE_SELECTION: phoneSelectionCommon(
    'SOGEA_TWOVERTICALPORT_LANDLINE_STEP_1',
    'SOGEA_TWOVERTICALPORT_NOLANDLINE_STEP_1',
  ),

  'zuviz3.sogea.twohorizontalport.landline.step1': whatYouNeed(
    'SOGEA_TWOHORIZONTALPORT_PHONE_SELECTION',
    pack('twoport'),
  ),
  SOGEA_TWOHORIZONTALPORT_PHONE_SELECTION: phoneSelectionCommon(
    'SOGEA_TWOHORIZONTALPORT_LANDLINE_STEP_1',
    'SOGEA_TWOHORIZONTALPORT_NOLANDLINE_STEP_1',
  ),

  ...toSteps(sets),
} satisfies Steps;
