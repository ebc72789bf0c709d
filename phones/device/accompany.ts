import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { inspect } from 'node:util';
import { findLayoutFaults } from 'testing/findLayoutFaults';
import { findLooseTexts, isTouchable, layOut } from './inspect';
import { launchApp, type RunningApp } from './launchApp';
import type { Phone } from './phone';

/**
 * Redux logs the first of these warnings if its development checks are slow, and the app the second
 * if a service does not respond in time. While the modules of a screen are compiled, nothing else
 * can run, so on a busy machine neither is a fault of the app.
 */
const OF_A_BUSY_MACHINE = /Middleware took \d+ms|No answer within \d+ ms/;

/**
 * Serves the stand-in to a phone while the tests of a file run. Returns functions that look at the
 * screen and press buttons.
 */
export function accompany(phone: Phone) {
  const warnings: unknown[][] = [];
  let standIn: ChildProcess;
  let app: RunningApp;

  beforeAll(async () => {
    standIn = fork('phones/serveStandIn.mts', { execArgv: ['--import', 'tsx'] });
    [process.env.EXPO_PUBLIC_STAND_IN_PORT] = await once(standIn, 'message');
    jest.spyOn(console, 'debug').mockImplementation();
    for (const level of ['warn', 'error'] as const) {
      jest.spyOn(console, level).mockImplementation((...parts) => {
        if (!OF_A_BUSY_MACHINE.test(inspect(parts))) warnings.push(parts);
      });
    }
  }, 60_000);

  afterAll(async () => {
    await app.close();
    standIn.kill();
  });

  /** Waits until something has been rendered and laid out. */
  async function see(what: string | RegExp) {
    const { screen } = app;
    const found = await app.until(() =>
      typeof what === 'string' ? screen.getAllByTestId(what) : screen.getAllByText(what),
    );
    await layOut(app, phone);
    expect(findLooseTexts(app)).toEqual([]);
    expect(findLayoutFaults(screen)).toEqual([]);
    return found[0] as NonNullable<(typeof found)[0]>;
  }

  async function press(what: string | RegExp) {
    const button = await see(what);
    await app.until(() => expect(isTouchable(button)).toBe(true));
    await app.act(async () => void app.fireEvent.press(button));
  }

  return {
    launch: () => (app = launchApp(phone)),
    see,
    press,

    /** Goes from the login screen to the last page of the questions about notifications. */
    async pressSignIn() {
      await press('oauth-login');
      const pager = await see('notifications-permission-scroll-view');
      const nativeEvent = { contentOffset: { x: phone.frame.width, y: 0 } };
      app.fireEvent.scroll(pager, { nativeEvent });
    },

    async pressSignOut() {
      await press('account-management-button');
      await press('sign-out-tile');
      const confirm = phone.alerts.pop()?.buttons?.find(({ text }) => text === 'Sign out');
      await app.act(async () => confirm?.onPress?.());
      await see('oauth-login');
    },

    /** Runs the steps one after the other. Fails if a step writes a warning to the console. */
    async walk(steps: (() => Promise<void>)[]) {
      for (const step of steps) {
        await step();
        expect({ [step.name]: warnings }).toEqual({ [step.name]: [] });
      }
    },
  };
}
