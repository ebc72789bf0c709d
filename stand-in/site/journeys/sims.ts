import type { Sim } from '../../mobile/account';
import { activateSim } from '../../mobile/sims';
import { parcel } from '../../orders/openOrder';
import { button, choices, form, messageButton, questions, rows, section, steps } from '../blocks';
import { type Journey, redirectTo } from '../journey';
import { links } from '../links';
import { aboutSim, forSim } from './forSim';

const showCode = ({ id: sid }: Sim) =>
  messageButton('Show my QR code', { tag: 'orvo.esim.activation.open.qr', context: { sid } });

const cardNews = 'It’ll be with you in two working days.';
const backToApp = button('Back to the app', '/app/tab/mobile', 'secondary');

const activation = (id: string) => `/hub/mobile/activate-sim/${id}`;
const replacement = (id: string) => `/productsettings/mobile/sim/${id}/replacement-sim`;

const activate = forSim(({ sim }) => {
  const isCard = sim.kind === 'card';
  if (sim.status === 'IS_PREACTIVE') {
    return {
      title: isCard ? 'Activate your SIM' : 'Activate your eSIM',
      lead: 'Your plan starts today, and you’ll be connected within a few minutes.',
      picture: 'simSpot',
      content: [aboutSim(sim), form({ to: activation(sim.id), submit: 'Activate now' })],
    };
  }
  if (sim.status !== 'IS_ACTIVE') {
    return {
      title: 'This SIM can’t be activated',
      lead: 'Give us a call and we’ll look into it with you.',
      picture: 'warningSpot',
      content: rows([links.call]),
    };
  }
  return {
    title: isCard ? 'Your SIM is active' : 'Your eSIM is active',
    lead: isCard
      ? 'Pop it into your phone, switch on, and look for Orvo at the top of the screen.'
      : 'One step left: scan its QR code with the device that needs it.',
    picture: 'successSpot',
    content: isCard ? backToApp : showCode(sim),
  };
});

const replace = forSim(({ sim }) => ({
  title: 'Replace your SIM',
  lead: 'It’s free, and you keep your number and your plan.',
  picture: 'simSpot',
  content: [
    aboutSim(sim),
    form(
      { to: replacement(sim.id), submit: 'Order my replacement' },
      choices('Which kind would you like?', 'kind', [
        { value: 'eSim', title: 'eSIM', text: 'Ready to install in moments' },
        { value: 'card', title: 'Plastic SIM', text: 'With you in two working days' },
      ]),
    ),
  ],
}));

export const sims: Journey = {
  [activation(':id')]: activate,
  '/productsettings/mobile/activate-sim/:id': activate,
  [`POST ${activation(':id')}`]: forSim(({ sim, customer }) => {
    if (sim.status === 'IS_PREACTIVE') activateSim(customer, sim);
    return redirectTo(activation(sim.id));
  }),

  [replacement(':id')]: replace,
  '/hub/mobile/sim/:id/replace-sim/order': replace,
  [`POST ${replacement(':id')}`]: forSim(({ sim, customer, form }) => {
    if (form.get('kind') === 'card') {
      sim.kind = 'card';
      customer.orders.push(parcel('Replacement SIM', cardNews));
    }
    // A card is replaced with an eSIM. An existing eSIM keeps its kind, and only gets a new QR
    // code.
    else if (sim.kind === 'card') sim.kind = 'eSim';
    sim.timesReplaced = (sim.timesReplaced ?? 0) + 1;
    sim.timesAskedForCode = 0;
    return redirectTo(`${replacement(sim.id)}/ordered`);
  }),
  [`${replacement(':id')}/ordered`]: forSim(({ sim }) =>
    sim.kind === 'card'
      ? {
          title: 'Your new SIM is on its way',
          lead: cardNews,
          picture: 'parcelSpot',
          content: backToApp,
        }
      : {
          title: 'Your new eSIM is ready',
          lead: 'We’ve emailed you its confirmation code. Have the device that needs it to hand.',
          picture: 'successSpot',
          content: showCode(sim),
        },
  ),

  '/help/devicesupport': () => ({
    title: 'Installing an eSIM',
    lead: 'You’ll need WiFi, five minutes and the confirmation code we emailed you.',
    picture: 'eSim',
    content: [
      section(
        'On an iPhone',
        steps([
          'Open Settings, then Mobile Service, and choose Add eSIM.',
          'Choose Use QR Code and scan yours, or enter the details manually.',
          'Enter your confirmation code.',
        ]),
      ),
      section(
        'On an Android phone',
        steps([
          'Open Settings, find SIMs under your connections, and choose Add eSIM.',
          'Scan your QR code, or choose to enter the activation code.',
          'Enter your confirmation code and switch the eSIM on.',
        ]),
      ),
      section(
        'If it doesn’t work',
        questions({
          'Can my phone take an eSIM?': 'Dial *#06#. If you see a number called EID, it can.',
          'I can’t find my confirmation code':
            'Look in your junk folder for an email from Orvo Mobile. The code has four digits.',
          'My code has been used already':
            'Each eSIM can be installed once. Order a replacement in the app: it’s free.',
        }),
      ),
      rows([links.call]),
    ],
  }),
};
