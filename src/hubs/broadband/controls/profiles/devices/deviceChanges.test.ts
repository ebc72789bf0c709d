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
  ['one of two devices is removed', 'kids', { phone: false }, undefined],
  ['both devices are removed', 'kids', { phone: false, tablet: false }, 'removeAllDevice'],
  [
    'both are removed and an unassigned one is added',
    'kids',
    { phone: false, tablet: false, tv: true },
    'removeAllDevice',
  ],
  [
    'both are removed and one of another profile is added',
    'kids',
    { phone: false, tablet: false, laptop: true },
    'reassignAlert',
  ],
  ['an unassigned device is added to an empty profile', 'empty', { tv: true }, undefined],
])('chooses the right alert when %s', (_, profile, boxes, alert) => {
  const changes = Object.entries(boxes).map(([reference, selected]) => ({ reference, selected }));
  expect(chooseSaveAlert(changes, profile, hub)).toBe(alert);
});
