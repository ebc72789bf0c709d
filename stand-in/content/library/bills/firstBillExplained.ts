import { link, page } from '../../editor';

const journey = 'zuviz3.fluctuationJourneyModal';

export const firstBillExplained = page('zuviz3.billFluctuationModal', {
  title: 'Your first bill',
  pods: {
    [`${journey}.header`]: {
      heading: 'Your first bill is on its way. It may look a little different, and here’s why.',
      media: { 'zuviz3.viewYourBills.firstBill': { picture: 'firstBillFilm', logo: 'firstBill' } },
    },
    [`${journey}.step`]: [
      {
        sub_heading: 'The day you start',
        heading: 'Nothing to pay until you’re connected',
        body: 'We only start charging on the day your service begins.',
        sections: {
          '.bb': { body: 'We only start charging on the day your **broadband** goes live.' },
          '.tv': { body: 'We only start charging on the day your **TV** is switched on.' },
          '.triplePlay': {
            body: 'Your **TV and broadband** may start on different days. Each is charged from its own.',
          },
        },
      },
      {
        sub_heading: 'About two weeks later',
        heading: 'Your first bill is a bit higher',
        body: 'It covers the days since you started **and the month ahead**.',
        sections: {
          '.bb': {
            body: 'It covers the days since your line went live **and the month ahead**, plus any set-up fee for your hub.',
          },
          '.tv': {
            body: 'It covers the days since you started watching **and the month ahead**, plus any installation fee.',
          },
        },
      },
      {
        sub_heading: 'Every month after that',
        heading: 'Back to the price you agreed',
        body: 'One month at a time, on the same day. It only changes if you add something or an offer ends.',
      },
    ],
    [`${journey}.additionalInformation`]: [
      {
        picture: 'calendarIcon',
        body: 'You’ll see each bill here 14 days before we take the payment.',
      },
      {
        picture: 'billIcon',
        body: 'Anything extra shows on the bill that follows.',
        sections: {
          '.bb': { picture: 'talkIcon', body: 'Any calls you make show on the bill that follows.' },
          '.tv': { picture: 'tvIcon', body: 'Any films you rent show on the bill that follows.' },
        },
      },
    ],
    [`${journey}.ctas`]: {
      buttons: {
        '.primary': { text: 'Got it', description: 'close_modal' },
        '.secondary': {
          text: 'Get help with bills',
          accessible_title: 'Get help with bills, opens in your browser',
          description: 'open_webview',
          url: link.site('/help'),
        },
      },
    },
  },
});
