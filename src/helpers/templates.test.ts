import { fillTemplate, interpolate } from './templates';

test('interpolate returns an empty text if a value is missing, but fillTemplate does not', () => {
  const text = '%%duration%% month %%kind%%';
  expect(interpolate(text, { duration: 24, kind: '$& contract' })).toBe('24 month $& contract');
  expect(interpolate(text, { duration: 0, kind: 'contract' })).toBe('');
  expect(interpolate('Monthly rolling')).toBe('Monthly rolling');
  expect(interpolate(undefined)).toBe('');
  expect(fillTemplate(text, { duration: 0 })).toBe('0 month ');
});
