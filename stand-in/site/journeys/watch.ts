import { facts, rows, section } from '../blocks';
import type { Journey } from '../journey';
import { links } from '../links';

/**
 * The web player. The app is not allowed to open these paths itself, so they open in the browser.
 */
export const watch: Journey = {
  '/watch/live-tv': () => ({
    title: 'On tonight',
    lead: 'Live channels and box sets, wherever there’s a browser.',
    picture: 'reef',
    content: [
      facts([
        ['7pm', 'Reef Diaries'],
        ['8pm', 'The High Places'],
        ['9.45pm', 'The Long Way to Saturn'],
      ]),
      section('No picture?', rows([links.tvHelp, links.speedGuide])),
    ],
  }),
};
