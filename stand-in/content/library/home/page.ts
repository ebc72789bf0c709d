import { page } from '../../editor';
import { entries } from './entries';
import { help } from './help';
import { newProducts } from './newProducts';
import { tileGrid } from './tileGrid';
import { updates } from './updates';
import { vipTile } from './vipTile';
import { whatsNew } from './whatsNew';

export const home = page('zuviz3.homePage', () => ({
  pods: {
    ...entries,
    ...help,
    ...updates,
    ...newProducts,
    ...tileGrid,
    ...vipTile,
    ...whatsNew,
  },
}));
