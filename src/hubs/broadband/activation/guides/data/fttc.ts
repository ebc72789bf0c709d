import { commonScreens } from './commonScreens';
import { content, type Steps } from './step';
import { closing, plain, type StepSet, subtitled, toSteps } from './stepSets';

const { tips, portSelection, whatYouNeed, phoneSelectionCommon } = commonScreens;

const sets = {
  FTTC_ONEPORT_LANDLINE: [
    'zuviz3.hubOnboarding.Fttc.OnePort.Landline',
    [
      plain('zuviz3.fttc.oneport.nolandline.step1'),
      plain('zuviz3.fttc.oneport.nolandline.step2'),
      subtitled('zuviz3.fttc.oneport.nolandline.step3'),
      subtitled('zuviz3.fttc.oneport.landline.step4'),
      closing('zuviz3.fttc.oneport.landline.step5'),
    ],
  ],
  FTTC_ONEPORT_NOLANDLINE: [
    'zuviz3.hubOnboarding.Fttc.OnePort.NoLandline',
    [
      plain('zuviz3.fttc.oneport.nolandline.step1'),
      plain('zuviz3.fttc.oneport.nolandline.step2'),
      plain('zuviz3.fttc.oneport.nolandline.step3'),
      closing('zuviz3.fttc.oneport.nolandline.step4'),
    ],
  ],
  FTTC_TWOVERTICALPORT_LANDLINE: [
    'zuviz3.hubOnboarding.Fttc.TwoVerticalPort.Landline',
    [
      plain('zuviz3.fttc.twoverticalport.nolandline.step1'),
      plain('zuviz3.sogea.twoverticalport.landline.step2'),
      subtitled('zuviz3.fttc.twoverticalport.landline.step3'),
      closing('zuviz3.fttc.twoverticalport.landline.step4'),
    ],
  ],
  FTTC_TWOVERTICALPORT_NOLANDLINE: [
    'zuviz3.hubOnboarding.Fttc.TwoVerticalPort.NoLandline',
    [
      plain('zuviz3.fttc.twoverticalport.nolandline.step1'),
      plain('zuviz3.sogea.twoverticalport.landline.step2'),
      closing('zuviz3.fttc.twoverticalport.nolandline.step3'),
    ],
  ],
  FTTC_TWOHORIZONTALPORT_LANDLINE: [
    'zuviz3.hubOnboarding.Fttc.TwoHorizontalPort.Landline',
    [
      plain('zuviz3.fttc.twohorizontalport.nolandline.step1'),
      plain('zuviz3.fttc.twohorizontalport.nolandline.step2'),
      subtitled('zuviz3.fttc.twohorizontalport.landline.step3'),
      closing('zuviz3.fttc.twohorizontalport.landline.step4'),
    ],
  ],
  FTTC_TWOHORIZONTALPORT_NOLANDLINE: [
    'zuviz3.hubOnboarding.Fttc.TwoHorizontalPort.NoLandline',
    [
      plain('zuviz3.fttc.twohorizontalport.nolandline.step1'),
      plain('zuviz3.fttc.twohorizontalport.nolandline.step2'),
      closing('zuviz3.fttc.twohorizontalport.nolandline.step3'),
    ],
  ],
} satisfies Record<string, StepSet>;

const packs = 'zuviz3.hubOnboarding.contentsPack.fttc';
const onePortPack = content(packs, 'zuviz3.hubonboarding.contentspack.fttc.oneport');
const twoPortPack = content(
  packs,
  'zuviz3.hubonboarding.contentspack.fttc.twoport',
  'zuviz3.hubonboarding.contentspack.section',
);

/** Fibre to the cabinet (FTTC): broadband and landline share the copper line. */
export const fttcScreens = {
  FTTC_INSTALLATION: tips('FTTC_PORT_SELECTION'),
  FTTC_PORT_SELECTION: portSelection('zuviz3.hubonboarding.portselection'),

  'zuviz3.hubonboarding.oneport': whatYouNeed('FTTC_ONE_PORT_PHONE_SELECTION', onePortPack),
  FTTC_ONE_PORT_PHONE_SELECTION: phoneSelectionCommon(
    'FTTC_ONEPORT_LANDLINE_STEP_1',
    'FTTC_ONEPORT_NOLANDLINE_STEP_1',
  ),

  'zuviz3.hubonboarding.twoportvertical': whatYouNeed('FTTC_TWO_PORT_PHONE_SELECTION', twoPortPack),
  FTTC_TWO_PORT_PHONE_SELECTION: phoneSelectionCommon(
    'FTTC_TWOVERTICALPORT_LANDLINE_STEP_1',
    'FTTC_TWOVERTICALPORT_NOLANDLINE_STEP_1',
  ),

  'zuviz3.hubonboarding.twoporthorizontal': whatYouNeed(
    'FTTC_TWO_PORT_HOROZONTAL_PHONE_SELECTION',
    twoPortPack,
  ),
  FTTC_TWO_PORT_HOROZONTAL_PHONE_SELECTION: phoneSelectionCommon(
    'FTTC_TWOHORIZONTALPORT_LANDLINE_STEP_1',
    'FTTC_TWOHORIZONTALPORT_NOLANDLINE_STEP_1',
  ),

  ...toSteps(sets),
} satisfies Steps;
