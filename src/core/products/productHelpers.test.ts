import { getContractHeading, resolveShortestOffer } from './offers';
import { isPuck, rollUpPucks } from './pucks';

test.each([
  ['ORVO_TALLIS_PUCK_ROI', true],
  ['ORVO_BRIO_MINI', true],
  ['ORVO_BRIO_MINI_ROI', false],
  ['MULTISCREEN_PUCK:PRIMARY', false],
])('%s is a puck: %p', (code, expected) => {
  expect(isPuck(code)).toBe(expected);
});

test('rolls up pucks of one kind and state, and nothing else', () => {
  const item = (suid: string, status: string) => ({ suid, status });
  const puck = item('MULTISCREEN_PUCK', 'ACTIVE');
  const newPuck = item('MULTISCREEN_PUCK', 'PREACTIVE');
  const pack = item('TV_KIDS', 'ACTIVE');
  expect(rollUpPucks([puck, pack, { ...puck }, newPuck, pack])).toEqual([
    puck,
    pack,
    newPuck,
    pack,
  ]);
});

test('finds the offer that ends first', () => {
  const [endless, late, early] = [{}, { endDate: '2025-03-01' }, { endDate: '2024-12-31' }];
  expect(resolveShortestOffer([endless, late, early])).toBe(early);
  expect(resolveShortestOffer([endless])).toBeUndefined();
  expect(resolveShortestOffer([])).toBeNull();
});

test.each([
  ['a contract', { hasContract: true, isRoiCustomer: false }, '24 month contract'],
  ['an Irish contract', { hasContract: true, isRoiCustomer: true }, '24 month min term'],
  ['no contract', { hasContract: false, isRoiCustomer: false }, 'Monthly rolling'],
  ['no Irish contract', { hasContract: false, isRoiCustomer: true }, 'No min term'],
])('heads %s', (_, terms, expected) => {
  expect(getContractHeading({ ...terms, durationInMonths: 24 })).toBe(expected);
});
