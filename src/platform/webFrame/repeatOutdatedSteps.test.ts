/** @jest-environment jsdom */
import { pause } from 'helpers/pause';
import { repeatOutdatedSteps } from './repeatOutdatedSteps';

test('the app learns of a step through its history only once `history.state` is right', async () => {
  const seen: string[] = [];
  addEventListener('popstate', () => seen.push(history.state.id));
  repeatOutdatedSteps();
  // Another web page was open above this one.
  repeatOutdatedSteps()();
  history.replaceState({ id: 'Home' }, '');
  history.pushState({ id: 'web page' }, '');

  // Safari keeps returning the last state until there is a new entry.
  Object.defineProperty(history, 'state', { value: history.state, configurable: true });
  jest.spyOn(history, 'pushState').mockImplementationOnce((...entry) => {
    Reflect.deleteProperty(history, 'state');
    history.pushState(...entry);
  });
  history.back();
  await pause(100);
  expect(seen).toEqual(['Home']);
});
