import { type PodDraft, page } from '../../editor';

// Each step must make sense without its picture, because the picture might not load once the
// customer has unplugged the old hub.

const toHub = (where: string, picture: PodDraft['picture']): PodDraft => ({
  heading: 'Connect the purple cable',
  sub_heading: `It goes from ${where} to the purple port on your hub.`,
  picture,
});

const cable = {
  onePort: toHub('your phone socket', 'hubToOnePort'),
  vertical: toHub('the socket’s upper port', 'hubToVerticalPorts'),
  horizontal: toHub('the socket’s left port', 'hubToHorizontalPorts'),
  filter: toHub('the microfilter’s purple port', 'hubToFilter'),
  fibre: {
    heading: 'Connect the blue cable',
    sub_heading: 'It goes from your fibre box to the blue port on your hub.',
    picture: 'hubToFibreBox',
  },
} satisfies Record<string, PodDraft>;

const microfilter: PodDraft = {
  heading: 'Plug in the microfilter',
  sub_heading: 'Unplug anything in your phone socket, and put the microfilter in its place.',
  picture: 'filterToSocket',
};

const power: PodDraft = {
  heading: 'Plug in the power',
  sub_heading: 'Push the cable into the round port on your hub, and switch on at the wall.',
  body: 'Use the new cable, even if your old one fits.',
  picture: 'hubToMains',
};

const phoneTo = (where: string, picture: PodDraft['picture'], body: string): PodDraft => ({
  heading: 'Connect your phone',
  sub_heading: `Plug its cord into ${where}.`,
  body,
  picture,
});

const otherPhones = 'Phones in other rooms can stay as they are.';

const phone = {
  hub: phoneTo(
    'the green port on your hub',
    'hubToPhone',
    'Calls now go through your hub, not the wall socket.',
  ),
  filter: phoneTo(
    'the microfilter’s green port',
    'phoneToFilter',
    'A phone in another room needs a microfilter of its own.',
  ),
  vertical: phoneTo('the socket’s lower port', 'phoneToVerticalPorts', otherPhones),
  horizontal: phoneTo('the socket’s right port', 'phoneToHorizontalPorts', otherPhones),
};

const flashing = {
  body: 'It flashes for a few minutes first. Don’t switch your hub off meanwhile.',
};
const steadyLight = 'Wait until the light on the front of your hub stays green.';

const light: PodDraft = {
  heading: 'Watch the light',
  body: steadyLight,
  picture: 'hubLight',
  sections: { 'zuviz3.AdditionalSectionInfo': flashing },
};

/** Publishes a page of installation steps, numbered in the order of `steps`. */
const run = (key: string, steps: Record<string, PodDraft>) =>
  page(`zuviz3.hubOnboarding.${key}`, {
    pods: Object.fromEntries(
      Object.entries(steps).map(([pod, step], index) => [
        `zuviz3.${pod}`,
        { ...step, heading: `${index + 1}. ${step.heading}` },
      ]),
    ),
  });

// The app uses the keys "Landline" and "NoLandline" the wrong way round: it requests "NoLandline"
// for customers who have a landline.
const sogea = (socket: string, connect: PodDraft) => {
  const pods = `sogea.${socket.toLowerCase()}`;
  const start = { [`${pods}.landline.step1`]: connect, [`${pods}.landline.step2`]: power };
  return [
    run(`Sogea.${socket}.Landline`, { ...start, [`${pods}.landline.step3`]: light }),
    run(`Sogea.${socket}.NoLandline`, {
      ...start,
      'sogea.oneport.nolandline.step3': phone.hub,
      [`${pods}.nolandline.step4`]: light,
    }),
  ];
};

export const [sogeaOnePort, sogeaOnePortWithPhone] = sogea('OnePort', cable.onePort);
export const [sogeaVertical, sogeaVerticalWithPhone] = sogea('TwoVerticalPort', cable.vertical);
export const [sogeaHorizontal, sogeaHorizontalWithPhone] = sogea(
  'TwoHorizontalPort',
  cable.horizontal,
);

/**
 * Publishes the steps in two versions: one for homes without a landline, and one with an additional
 * step to connect the phone.
 */
function withAndWithout(key: string, start: Record<string, PodDraft>, connectPhone: PodDraft) {
  const pods = key.toLowerCase();
  const next = Object.keys(start).length + 1;
  return [
    run(`${key}.NoLandline`, { ...start, [`${pods}.nolandline.step${next}`]: light }),
    run(`${key}.Landline`, {
      ...start,
      [`${pods}.landline.step${next}`]: connectPhone,
      [`${pods}.landline.step${next + 1}`]: light,
    }),
  ];
}

export const [fttcOnePort, fttcOnePortWithPhone] = withAndWithout(
  'Fttc.OnePort',
  {
    'fttc.oneport.nolandline.step1': microfilter,
    'fttc.oneport.nolandline.step2': cable.filter,
    'fttc.oneport.nolandline.step3': power,
  },
  phone.filter,
);

export const [fttcVertical, fttcVerticalWithPhone] = withAndWithout(
  'Fttc.TwoVerticalPort',
  {
    'fttc.twoverticalport.nolandline.step1': cable.vertical,
    'sogea.twoverticalport.landline.step2': power,
  },
  phone.vertical,
);

export const [fttcHorizontal, fttcHorizontalWithPhone] = withAndWithout(
  'Fttc.TwoHorizontalPort',
  {
    'fttc.twohorizontalport.nolandline.step1': cable.horizontal,
    'fttc.twohorizontalport.nolandline.step2': power,
  },
  phone.horizontal,
);

export const [fttp, fttpWithPhone] = withAndWithout(
  'Fttp.OntBox',
  { 'fttp.ontbox.nolandline.step1': cable.fibre, 'fttp.ontbox.nolandline.step2': power },
  phone.hub,
);

export const ztr40 = run('Fttp.ztr40.setupInstructions', {
  'fttp.ztr40.setupInstructions.step1': {
    heading: 'Unplug your old hub',
    sub_heading: 'Switch it off at the wall, and take out all its cables.',
    picture: 'oldHubUnplugged',
    sections: {
      '.additionalInfo': { body: 'Is this your first hub? Go straight to the next step.' },
    },
  },
  'fttp.ztr40.setupInstructions.step2': {
    ...cable.fibre,
    picture: 'archedHubToFibreBox',
    sections: {
      '.additionalInfo': {
        body: 'No fibre box? Run the purple cable from your phone socket to the purple port.',
      },
    },
  },
  'fttp.ztr40.setupInstructions.step3': { ...power, picture: 'archedHubToMains' },
  'fttp.ztr40.setupInstructions.step4': {
    ...light,
    sub_heading: steadyLight,
    picture: 'archedHubLight',
    sections: { '.additionalInfo': flashing },
  },
  'fttp.ztr40.setupInstructions.step5': { ...phone.hub, picture: 'archedHubToPhone' },
  'fttp.ztr40.setupInstructions.step6': {
    heading: 'Listen for the tone',
    sub_heading: 'Pick up your phone. The dialling tone can take ten minutes to return.',
    picture: 'diallingTone',
  },
});
