import { hasOpenedScreen } from './hasOpenedScreen';

const stack = (...screens: object[]) => ({ type: 'stack', routes: screens });
const tabs = (index: number, ...hubs: object[]) => ({
  state: { type: 'tab', index, routes: hubs },
});
const hub = { state: stack({}) };
const article = { state: stack({}, {}) };

test.each([
  [false, 'a hub that is not the first tab', stack(tabs(1, hub, hub))],
  [true, 'a screen in the current tab', stack(tabs(1, hub, article))],
  [false, 'a screen in a hidden tab', stack(tabs(0, hub, article))],
  [true, 'a modal above the tabs', stack(tabs(0, hub), {})],
])('returns %s for %s', (isOpened, _, state) => {
  expect(hasOpenedScreen(state)).toBe(isOpened);
});
