import { mergeEdit } from './mergeEdit';

const loaded = { name: 'Tobi', icon: 'fox' };

test.each([
  ['an edited field wins', { name: 'Toby', icon: 'fox' }, { name: 'Max', icon: 'fox' }, 'Max fox'],
  [
    'a field from another phone stays',
    { name: 'Tobi', icon: 'owl' },
    { name: 'Max', icon: 'fox' },
    'Max owl',
  ],
])('%s', (_, stored, chosen, result) => {
  const merged = mergeEdit(stored, { loaded, chosen });
  expect(`${merged.name} ${merged.icon}`).toBe(result);
});
