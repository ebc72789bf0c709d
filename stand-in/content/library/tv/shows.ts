import type { PictureName } from '../../../pictures';
import { link, page } from '../../editor';

export const getTv = { '.cta': ['Get Orvo Entertainment', link.site('/tv')] as [string, string] };

const show = (sub_heading: string, picture: PictureName, logo: PictureName, body: string) => ({
  sub_heading,
  body,
  picture: { picture, logo },
});

export const discovery = page('discovery.homepage', {
  pods: {
    '.orvo-entertainment': {
      sub_heading: 'Now trending',
      children: [
        show(
          'Night Shift',
          'city',
          'crimeChannel',
          'Two detectives, one sleepless city, and eight hours to close each case. All three series are ready to watch.',
        ),
        show(
          'Reef Diaries',
          'reef',
          'wildChannel',
          'A year in the life of one coral reef, filmed so close that you’ll know the fish by name.',
        ),
        show(
          'The High Places',
          'mountains',
          'wildChannel',
          'Six great summits, each filmed in a single day, from first light to the last of the sun.',
        ),
        show(
          'The Great Ascent',
          'balloons',
          'oneChannel',
          'Twelve pairs race across Europe by hot-air balloon, and only the wind knows the route.',
        ),
        show(
          'Far Orbit',
          'space',
          'seriesChannel',
          'Six years from home, the crew of the Kestrel gets an answer to a message it never sent.',
        ),
      ],
    },
  },
});

const review = (quote: string, paper: string) => ({ sub_heading: `“${quote}”`, body: paper });

export const lastKeeper = page('zuviz3.tvProspectHeroContent_left', {
  title: 'The Last Keeper',
  pods: {
    '.pod': {
      heading: 'One light, one secret',
      body: 'When the last manned lighthouse goes dark for a single night, a whole island has something to hide. **New episodes on Sundays at 9pm.**',
      media: ['lighthouse', 'oneChannel'],
      sections: [
        review('The drama of the year. Cancel your Sundays.', 'Screen Weekly'),
        review('Windswept, tender and properly gripping.', 'The Evening Courier'),
      ],
      buttons: getTv,
    },
  },
});

export const farOrbit = page('zuviz3.tvProspectHeroContent_right', {
  title: 'Far Orbit',
  pods: {
    '.pod': {
      heading: 'Six years from home',
      body: 'The crew of the Kestrel gets an answer to a message it never sent. **The whole new series lands on Friday.**',
      media: ['space', 'seriesChannel'],
      sections: [
        review('Science fiction with a beating heart.', 'Screen Weekly'),
        review('You’ll watch it in one weekend.', 'The Gadget Post'),
      ],
      buttons: getTv,
    },
  },
});
