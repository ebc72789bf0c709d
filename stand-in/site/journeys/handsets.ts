import { canBeSwapped, type Handset } from '../../mobile/account';
import { parcel } from '../../orders/openOrder';
import type { Persona } from '../../personas/persona';
import { button, choices, facts, form, rows, steps, ticks } from '../blocks';
import { forCustomer, type Journey, type Page, redirectTo } from '../journey';
import { links } from '../links';
import { money } from '../money';

type HandsetVisit = { handset: Handset; customer: Persona; swapPath: string };

/** A step about one of the customer's handsets. The ":id" in its path is the handset's index. */
const forHandset = (step: (visit: HandsetVisit) => Page | Response) =>
  forCustomer(({ customer, id }) => {
    const handset = customer.mobile.handsets[Number(id)];
    if (handset) return step({ handset, customer, swapPath: `/hub/mobile/device/${id}/my-swap` });
    return {
      title: 'We can’t find that device',
      lead: 'Choose it again in the Mobile tab, or let us help.',
      picture: 'searchSpot',
      content: rows([links.mobileHelp, links.call]),
    };
  });

const nameOf = ({ manufacturer, model }: Handset) => `${manufacturer} ${model}`;

const news = 'Your new phone arrives in two working days.';
const toDo = [
  'Move your photos and apps across.',
  'Reset your old phone.',
  'Post it back in the free bag within 14 days.',
];

const swapOrdered: Page = {
  title: 'Your swap is booked',
  lead: news,
  picture: 'parcelSpot',
  content: steps(toDo),
};

export const handsets: Journey = {
  '/hub/mobile/device/:id/device': forHandset(({ handset, customer, swapPath }) => ({
    title: nameOf(handset),
    lead:
      handset.status === 'IS_PREACTIVE'
        ? 'It’s on its way. Your payments start once it has arrived.'
        : 'After 12 payments you can swap it for a new one.',
    picture: 'phoneSpot',
    content: [
      facts([
        ['Colour', handset.colour],
        ['Each month', money(handset.monthly, customer)],
        ['Paid by', 'Its own Direct Debit'],
        ['Payments made', `${handset.paymentsMade} of 24`],
        ['Left to pay', money((24 - handset.paymentsMade) * handset.monthly, customer)],
      ]),
      canBeSwapped(handset) ? button('Swap it', swapPath) : rows([links.mobileHelp]),
    ],
  })),

  '/hub/mobile/device/:id/my-swap': forHandset(({ handset, customer, swapPath }) => {
    if (handset.isBeingSwapped) return swapOrdered;
    if (!canBeSwapped(handset)) {
      return {
        title: 'Not ready to swap yet',
        lead: 'We’ll let you know as soon as you’ve made 12 payments.',
        picture: 'calendarSpot',
      };
    }
    return {
      title: `Swap your ${nameOf(handset)}`,
      lead: 'Send it back in good shape, and we’ll clear what’s left to pay.',
      picture: 'newPhones',
      content: [
        ticks([
          'Nothing to pay today',
          'Keep your number and your plan',
          'Free delivery and return',
        ]),
        form(
          { to: swapPath, submit: 'Book my swap' },
          choices('Choose your next phone', 'model', [
            { value: 'arc', title: 'Halden Arc 10', text: '128GB', monthly: money(26, customer) },
            {
              value: 'pro',
              title: 'Halden Arc 10 Pro',
              text: '256GB',
              monthly: money(34, customer),
            },
          ]),
        ),
      ],
    };
  }),

  'POST /hub/mobile/device/:id/my-swap': forHandset(({ handset, customer, swapPath }) => {
    if (canBeSwapped(handset)) {
      handset.isBeingSwapped = true;
      customer.orders.push(parcel('Your phone swap', news, ...toDo));
    }
    return redirectTo(swapPath);
  }),
};
