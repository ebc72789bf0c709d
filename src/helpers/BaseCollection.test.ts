import { BaseCollection } from './BaseCollection';

class Box {
  readonly label: string;
  constructor(item: { label: string }, index: number) {
    this.label = `${index} ${item.label}`;
  }
}

test('unset records are left out before the others are counted', () => {
  const boxes = new BaseCollection(Box, [{ label: 'hub' }, null, undefined, { label: 'pod' }]);
  expect(boxes.map(({ label }) => label)).toEqual(['0 hub', '1 pod']);
  expect(new BaseCollection(Box, null).size).toBe(0);
});

test('sorting leaves the collection in its order', () => {
  const boxes = new BaseCollection(Box, [{ label: 'hub' }, { label: 'pod' }]);
  const sorted = boxes.toSorted((one, other) => other.label.localeCompare(one.label));
  expect(sorted.map(({ label }) => label)).toEqual(['1 pod', '0 hub']);
  expect(boxes.first?.label).toBe('0 hub');
});
