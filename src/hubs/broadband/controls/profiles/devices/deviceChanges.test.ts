import { Hub } from 'hubs/broadband/network/model';
import { chooseSaveAlert } from './deviceChanges';

const kids = { reference: 'kids' };
const hub = new Hub({
  devices: [
    { reference: 'phone', group: kids },
    { reference: 'tablet', group: kids },
    { reference: 'laptop', group: { reference: 'mum' } },
    { reference: 'tv' },
  ],
});

test.each([
  ['one of two goes', 'kids', { phone: false }, undefined],
  ['both go', 'kids', { phone: false, tablet: false }, 'removeAllDevice'],
  [
    'both go, a free one comes',
    'kids',
    { phone: false, tablet: false, tv: true },
    'removeAllDevice',
  ],
  [
    'both go, another’s comes',
    'kids',
    { phone: false, tablet: false, laptop: true },
    'reassignAlert',
  ],
  ['an empty profile gets a free one', 'empty', { tv: true }, undefined],
])('what is asked when %s', (_, profile, boxes, alert) => {
  const changes = Object.entries(boxes).map(([reference, selected]) => ({ reference, selected }));
  expect(chooseSaveAlert(changes, profile, hub)).toBe(alert);
});
