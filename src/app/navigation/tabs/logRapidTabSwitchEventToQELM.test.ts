import { type LastTabPress, logRapidTabSwitchEventToQELM } from './logRapidTabSwitchEventToQELM';

test('logs only when a hub is left within two seconds', () => {
  jest.useFakeTimers();
  const lastPress: LastTabPress = {};
  const info = jest.fn();
  const pressAfter = (milliseconds: number, hub: string) => {
    jest.advanceTimersByTime(milliseconds);
    logRapidTabSwitchEventToQELM(lastPress, { info }, hub);
  };

  pressAfter(0, 'home');
  pressAfter(100, 'home');
  pressAfter(2001, 'mobile');
  expect(info).not.toHaveBeenCalled();

  pressAfter(2000, 'my-orvo-tv');
  expect(info).toHaveBeenCalledTimes(1);
  expect(info).toHaveBeenCalledWith({
    message: 'User switched from mobile to my-orvo-tv in under 2 seconds',
    correlationId: expect.any(String),
    custom: { rapidlySwitchedHub: 'mobile', timeSpent: 2000 },
  });
});
