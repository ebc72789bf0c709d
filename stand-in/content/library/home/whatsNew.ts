import type { PodDraft } from '../../editor';

/** The offers under "New". The sub-heading is a card's title, the heading the line beneath it. */
export const whatsNew: Record<string, PodDraft> = {
  '.customerOffers': {
    heading: 'Suggested for you',
    children: [
      {
        sub_heading: 'The Deep Blue Year',
        heading: 'Twelve months on one coral reef',
        body: [
          'Four years in the making and filmed on a single reef, our biggest nature series yet follows a clownfish family through storms, spawning and one very persistent octopus.',
          '**All six episodes are ready to watch now**, in Ultra HD.',
        ],
        picture: 'reef',
      },
      {
        sub_heading: 'Far Side Station',
        heading: 'Series two has landed',
        body: [
          'The supply ship is nine days late, and somebody on board already knows why. The drama everyone was talking about last winter is back.',
          '**New episodes every Thursday at 9pm.** Missed the start? Series one is on demand.',
        ],
        picture: 'space',
      },
      {
        sub_heading: 'After Midnight',
        heading: 'One city, one night, eight stories',
        body: [
          'A night-bus driver, a baker and a detective on her last shift. By sunrise, their lives will have crossed in ways none of them saw coming.',
          '**The whole series is yours to watch now.**',
        ],
        picture: 'city',
      },
    ],
  },
};
