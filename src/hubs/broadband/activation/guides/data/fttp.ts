import { commonScreens } from './commonScreens';
import { content, leadsTo, type Steps } from './step';
import { closing, plain, type StepSet, toSteps } from './stepSets';

const { tips, whatYouNeed, phoneSelectionCommon } = commonScreens;

const sets = {
  FTTP_ONTBOX_LANDLINE: [
    'zuviz3.hubOnboarding.Fttp.OntBox.Landline',
    [
      plain('zuviz3.fttp.ontbox.nolandline.step1'),
      plain('zuviz3.fttp.ontbox.nolandline.step2'),
      plain('zuviz3.fttp.ontbox.landline.step3'),
      closing('zuviz3.fttp.ontbox.landline.step4'),
    ],
  ],
  FTTP_ONTBOX_NOLANDLINE: [
    'zuviz3.hubOnboarding.Fttp.OntBox.NoLandline',
    [
      plain('zuviz3.fttp.ontbox.nolandline.step1'),
      plain('zuviz3.fttp.ontbox.nolandline.step2'),
      closing('zuviz3.fttp.ontbox.nolandline.step3'),
    ],
  ],
} satisfies Record<string, StepSet>;

/** Full fibre (FTTP) with a HubNova. The fibre ends in a box on the wall, the ONT. */
export const fttpScreens = {
  FTTP_PORT_WHAT_YOU_NEED: whatYouNeed(
    'FTTP_INSTALLATION',
    content(
      'zuviz3.hubOnboarding.contentsPack.fttp',
      'zuviz3.hubonboarding.contentspack.fttp.hubnova',
    ),
  ),
  FTTP_INSTALLATION: tips('FTTP_PORT_SELECTION'),
  FTTP_PORT_SELECTION: {
    type: 'Instructions',
    variant: 'SubtitleWarning',
    buttons: [leadsTo('FTTP_PORT_PHONE_SELECTION')],
    contentKey: content(
      'zuviz3.hubOnboarding.Landing',
      'zuviz3.hubonboarding.landing.fttp',
      'zuviz3.hubonboarding.landing.section.fttp',
    ),
  },
  FTTP_PORT_PHONE_SELECTION: phoneSelectionCommon(
    'FTTP_ONTBOX_LANDLINE_STEP_1',
    'FTTP_ONTBOX_NOLANDLINE_STEP_1',
  ),

  ...toSteps(sets),
} satisfies Steps;
