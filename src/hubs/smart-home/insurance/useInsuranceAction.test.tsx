import type { ActionsQuery } from 'core/operations/actions.generated';
import { decideInsurance } from './useInsuranceAction';

const manage = { name: 'display-protect-manage-tile' };
const prospect = { name: 'display-protect-prospect-tile' };

test.each<[string, ActionsQuery | undefined, 'tile' | 'card' | 'nothing']>([
  ['insured customers see the tile', { actions: [manage, prospect] }, 'tile'],
  ['other customers see the offer', { actions: [prospect] }, 'card'],
  ['an empty list shows the offer', { actions: [] }, 'card'],
  ['a missing list shows the offer', { actions: null }, 'card'],
  ['only the first action counts', { actions: [{ name: 'other' }, manage] }, 'nothing'],
  ['nothing is shown without a response', undefined, 'nothing'],
])('%s', (_, answer, shown) => {
  expect(decideInsurance(answer)).toEqual({
    isProtectTileEnabled: shown === 'tile',
    isPromoCardEnabled: shown === 'card',
  });
});
