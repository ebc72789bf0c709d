import { isPuck, rollUpPucks } from './pucks';

test.each([
  ['ORVO_TALLIS_PUCK_ROI', true],
  ['ORVO_BRIO_MINI', true],
  ['ORVO_BRIO_MINI_ROI', false],
  ['MULTISCREEN_PUCK:PRIMARY', false],
])('%s is a puck: %p', (code, expected) => {
  expect(isPuck(code)).toBe(expected);
});

test('merges pucks of the same type and status, and nothing else', () => {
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
