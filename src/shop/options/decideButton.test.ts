import type { CatalogueOption } from './catalogueOptions';
import { decideButton } from './decideButton';

const option = (duration: string | null, inBasket = false) =>
  ({ reference: 'MOV_COMP', inBasket, contract: duration && { duration } }) as CatalogueOption;

const [rolling, year, twoYears] = [option(null), option('P12M'), option('P24M')];
const yearInBasket = option('P12M', true);

test.each<[string, CatalogueOption[], CatalogueOption | undefined, string, string, string?]>([
  ['the only option has no contract', [rolling], undefined, 'not-owned', 'add', undefined],
  ['the only option is in the basket', [yearInBasket], undefined, 'adding', 'remove', 'P12M'],
  ['a contract is selected', [rolling, year], year, 'options:not-owned:selected', 'add', 'P12M'],
  [
    'the option without a contract is selected',
    [rolling, year],
    rolling,
    'options:not-owned:selected',
    'add',
    '',
  ],
  [
    'the selected option is in the basket',
    [rolling, yearInBasket],
    yearInBasket,
    'options:adding',
    'remove',
    undefined,
  ],
  [
    'another option is in the basket',
    [yearInBasket, twoYears],
    twoYears,
    'options:adding:update',
    'add',
    'P24M',
  ],
  [
    'an option with the same contract length is in the basket',
    [year, yearInBasket],
    year,
    'options:adding',
    'remove',
    undefined,
  ],
])('returns the button if %s', (_, options, selection, state, basketAction, contractLength) => {
  const button = decideButton({ reference: 'MOV_COMP', options, selection });
  expect(button).toMatchObject({ state, basketAction, disabled: false });
  expect(button.modifications).toEqual([
    { reference: 'MOV_COMP', action: 'PROVIDE', contractLength },
  ]);
});
