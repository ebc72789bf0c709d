import { switchOn } from './phoneWithKits';

test('the recorder stores nothing in a release', () => {
  switchOn();
  const { recorder } = require('platform/simulation/recorder');

  recorder.note('analytics', 'state', { customerId: 'amara' });

  expect(recorder.read('analytics')).toEqual([]);
});
