import { button, facts, questions, section, ticks } from '../blocks';
import type { Journey, Page } from '../journey';

const lumira = (shop: string): Page => ({
  title: 'Meet Orvo Lumira',
  lead: 'The screen, the speakers and all of Orvo TV in one set. Plug it in, and it’s ready.',
  picture: 'oneCable',
  content: [
    ticks([
      'Say a title, and it searches every app',
      'Playlists that never fill up',
      'Wakes when you walk into the room',
    ]),
    section(
      'The details',
      facts([
        ['Sizes', '43″, 55″ and 65″'],
        ['Picture', '4K with HDR'],
        ['Sound', 'Six speakers'],
        ['Guarantee', 'Two years'],
      ]),
    ),
    section(
      'Good to know',
      questions({
        'Do I need a dish or an aerial?': 'Neither. Everything comes over your WiFi.',
        'Can it hang on the wall?': 'Yes. The bracket is built into the back.',
        'What if it isn’t for me?': 'Tell us within 31 days, and we’ll collect it for free.',
      }),
    ),
    button('Choose your size', shop),
  ],
});

const tallis: Page = {
  title: 'Meet Orvo Tallis',
  lead: 'A puck that fits in your palm, and brings all of Orvo TV to the set you have.',
  picture: 'voiceSearch',
  content: [
    ticks([
      'Say a title, and it searches every app',
      'Pause in one room, carry on in another',
      'Small enough to hide behind the TV',
    ]),
    section(
      'The details',
      facts([
        ['Picture', 'Up to 4K'],
        ['Connects by', 'HDMI and WiFi'],
        ['In the box', 'Puck, remote and cables'],
      ]),
    ),
    section(
      'Good to know',
      questions({
        'Will it work with my TV?': 'Yes, if it has an HDMI socket.',
        'Do I need Orvo broadband?': 'No. Any broadband of 25 Mb/s or more will do.',
        'What if it isn’t for me?': 'Post it back within 31 days, for free.',
      }),
    ),
    button('Get your puck', '/tv/tallis'),
  ],
};

/** Details of each device, for customers who have not chosen one yet. */
export const tvDevices: Journey = {
  '/lumira/features': () => lumira('/lumira'),
  '/ie/lumira/features': () => lumira('/ie/lumira'),
  '/tv/tallis/features': () => tallis,
};
