import type { PodDraft } from '../../editor';

/**
 * The offers in the "New" section. Each card shows its sub-heading as the title, and its heading
 * below the title.
 */
export const whatsNew: Record<string, PodDraft> = {
  '.customerOffers': {
    heading: 'Suggested for you',
    children: [
      {
        sub_heading: 'Reef Diaries',
        heading: 'Twelve months on one coral reef',
        body: [
          'Four years in the making and filmed on a single reef, our biggest nature series yet follows a clownfish family through storms, spawning and one very persistent octopus.',
          '**All six episodes are on Orvo TV now**, in Ultra HD.',
        ],
        picture: 'reef',
      },
      {
        sub_heading: 'Far Orbit',
        heading: 'Series two lands on Friday',
        body: [
          'Somebody has answered the signal, and one of the crew already knows who. The drama everyone was talking about last winter is back.',
          '**The whole series arrives on Friday.** Missed the start? Series one is on demand.',
        ],
        picture: { picture: 'space', logo: 'tvSpot' },
      },
      {
        sub_heading: 'After Midnight',
        heading: 'One city, one night, eight stories',
        body: [
          'A night-bus driver, a baker and a detective on her last shift. By sunrise, their lives will have crossed in ways none of them saw coming.',
          '**The whole series is on Orvo TV now.**',
        ],
        picture: 'city',
      },
    ],
  },
};
