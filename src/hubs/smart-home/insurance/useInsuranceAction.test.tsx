import type { ActionsQuery } from 'core/operations/actions.generated';
import { decideInsurance } from './useInsuranceAction';

const manage = { name: 'display-protect-manage-tile' };
const prospect = { name: 'display-protect-prospect-tile' };

test.each<[string, ActionsQuery | undefined, 'tile' | 'card' | 'nothing']>([
  ['the insured get their tile', { actions: [manage, prospect] }, 'tile'],
  ['the others get the card', { actions: [prospect] }, 'card'],
  ['an empty list leaves room for the card', { actions: [] }, 'card'],
  ['and so does an absent one', { actions: null }, 'card'],
  ['only the first action counts', { actions: [{ name: 'other' }, manage] }, 'nothing'],
  ['no answer is not an empty one', undefined, 'nothing'],
])('%s', (_, answer, shown) => {
  expect(decideInsurance(answer)).toEqual({
    isProtectTileEnabled: shown === 'tile',
    isPromoCardEnabled: shown === 'card',
  });
});
