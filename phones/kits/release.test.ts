import { switchOn } from './phoneWithKits';

test('in a release the recorder keeps nothing', () => {
  switchOn();
  const { recorder } = require('platform/recorder');

  recorder.note('analytics', 'state', { customerId: 'amara' });

  expect(recorder.read('analytics')).toEqual([]);
});
