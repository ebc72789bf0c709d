import { getDeviceNames, getSuffix } from './getDeviceNames';

test('numbers handsets of the same model', () => {
  const handsets = ['Acme X1', 'Acme X2', 'Acme X1'].map((displayName) => ({ displayName }));
  expect(getDeviceNames(handsets)).toEqual([
    'Acme X1 (1st device)',
    'Acme X2 (1st device)',
    'Acme X1 (2nd device)',
  ]);
});

test.each(['3rd', '4th', '10th', '11th', '13th', '21st', '112th'])(
  'counts up to the %s device',
  (ordinal) => {
    expect(getSuffix(Number.parseInt(ordinal, 10))).toBe(`${ordinal} device`);
  },
);
