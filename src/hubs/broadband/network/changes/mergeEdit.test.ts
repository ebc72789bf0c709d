import { mergeEdit } from './mergeEdit';

const loaded = { name: 'Tobi', icon: 'fox' };

test.each([
  [
    'an edited field wins',
    { name: 'Toby', icon: 'fox' },
    { name: 'Max', icon: 'fox' },
    undefined,
    'Max fox',
  ],
  [
    'a field from another phone stays',
    { name: 'Tobi', icon: 'owl' },
    { name: 'Max', icon: 'fox' },
    undefined,
    'Max owl',
  ],
  [
    'an edit that was made unnoticed can be undone',
    { name: 'Max', icon: 'fox' },
    loaded,
    { name: 'Max', icon: 'fox' },
    'Tobi fox',
  ],
])('%s', (_, stored, chosen, last, result) => {
  const merged = mergeEdit(stored, { loaded, chosen }, last && { loaded, chosen: last });
  expect(`${merged.name} ${merged.icon}`).toBe(result);
});
