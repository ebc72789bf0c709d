import { questions, rows, section, ticks } from '../blocks';
import type { Journey } from '../journey';
import { links } from '../links';

export const protect: Journey = {
  '/protect': () => ({
    title: 'Orvo Protect',
    lead: 'Home insurance that spots trouble before it starts.',
    picture: 'smartHome',
    content: [
      ticks([
        'Buildings and contents cover in one policy',
        'A video doorbell, a camera and two leak sensors',
        'Someone to talk to about a claim, day or night',
      ]),
      section(
        'Good to know',
        questions({
          'Do I need Orvo broadband?': 'No. The devices work with any home WiFi.',
          'Who fits the devices?': 'You do, in about half an hour. There’s nothing to drill.',
          'I rent. Can I still join?': 'Yes. Choose contents cover on its own.',
        }),
      ),
      section('Get a quote', rows([links.call])),
    ],
  }),
};
