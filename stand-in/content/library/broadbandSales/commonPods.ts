import type { PodDraft } from '../../editor';

export const switching = (shop: string): PodDraft => ({
  heading: 'Switching is simple',
  body: 'There’s no goodbye call to make. You choose a day, and we do the rest.',
  picture: { picture: 'switchOverFilm', logo: 'switchOver' },
  sections: {
    '.virginMediaInfo': {
      heading: 'Coming from a cable network?',
      sub_heading: 'Switching from cable',
      body: [
        'Cable comes into your home on a line of its own, so an engineer will fit ours beside it. That takes about two hours.',
        'Your old broadband keeps working until the new one is live. Then we tell your old provider for you.',
        'If they charge you for leaving early, send us the bill and we’ll credit your account.',
      ],
    },
  },
  buttons: { '.cta': ['Start my switch', shop] },
});

export const switchingSteps: PodDraft = {
  sections: [
    {
      heading: 'Pick your speed',
      body: 'Order in about five minutes, and choose the day that suits you.',
      picture: 'stepOneIcon',
    },
    {
      heading: 'We tell your old provider',
      body: 'They stop billing you on the day that your new line goes live.',
      picture: 'stepTwoIcon',
    },
    {
      heading: 'Plug in your hub',
      body: 'This app shows you which cable goes where.',
      picture: 'stepThreeIcon',
    },
  ],
};

export const legal = (currency: '£' | '€'): PodDraft => ({
  heading: 'Here’s the legal bit',
  body: [
    `**Prices.** For new broadband customers, on an 18-month contract. Prices rise by ${currency}3 a month each April. Leaving early may cost extra.`,
    '**Speeds.** Averages are what at least half of our customers get between 8pm and 10pm. We tell you what your own line can do before you order.',
    '**Availability.** Full Fibre is not in every street yet. Your hub is on loan: please send it back if you leave.',
  ],
});
