import { facts, questions, section } from '../blocks';
import type { Journey } from '../journey';

export const otherHosts: Journey = {
  'community.orvo.example/': () => ({
    title: 'Orvo Community',
    lead: 'Someone has usually been there before you.',
    picture: 'family',
    content: section(
      'Answered this week',
      questions({
        'Where’s the best place for a pod?':
          'Halfway between the hub and the room that struggles. Ours lives on the landing. – Morag, Perth',
        'Can I record two things at once?':
          'Six, on a Brio box. We tested it on cup final day. – Dev, Leicester',
        'Does my Stashpot data run out?': 'It keeps for a year, oldest first. – Aoife, Galway',
      }),
    ),
  }),

  // Not a host of the operator, so the app opens this page in the browser.
  'www.linecheck.example/guide': () => ({
    title: 'What’s a good speed?',
    lead: 'Linecheck’s independent guide to what your home needs.',
    picture: 'speed',
    isPlain: true,
    content: facts([
      ['Video calls', '5 Mb/s'],
      ['Online games', '15 Mb/s'],
      ['Films in 4K', '25 Mb/s'],
      ['A busy family', '100 Mb/s'],
    ]),
  }),
};
