/** @jest-environment jsdom */
import { repeatOutdatedSteps } from './repeatOutdatedSteps';

test('the app learns of a step through its history only once `history.state` is right', async () => {
  const seen = new Promise((resolve) =>
    addEventListener('popstate', () => resolve(history.state.id)),
  );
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
  expect(await seen).toBe('Home');
});
