import { page } from '../../editor';
import { entries } from './entries';
import { tileGrid } from './tileGrid';
import { whatsNew } from './whatsNew';

export const home = page('zuviz3.homePage', () => ({
  pods: {
    ...entries,
    ...tileGrid,
    ...whatsNew,
  },
}));
