import { BaseCollection } from './BaseCollection';

class Box {
  readonly label: string;
  constructor(item: { label: string }, index: number) {
    this.label = `${index} ${item.label}`;
  }
}

test('leaves out missing records before numbering the others', () => {
  const boxes = new BaseCollection(Box, [{ label: 'hub' }, null, undefined, { label: 'pod' }]);
  expect(boxes.map(({ label }) => label)).toEqual(['0 hub', '1 pod']);
  expect(new BaseCollection(Box, null).size).toBe(0);
});

test('sorting does not change the collection itself', () => {
  const boxes = new BaseCollection(Box, [{ label: 'hub' }, { label: 'pod' }]);
  const sorted = boxes.toSorted((one, other) => other.label.localeCompare(one.label));
  expect(sorted.map(({ label }) => label)).toEqual(['1 pod', '0 hub']);
  expect(boxes.first?.label).toBe('0 hub');
});
