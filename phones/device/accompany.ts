import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { findLooseTexts, layOut } from './inspect';
import { launchApp, type RunningApp } from './launchApp';
import type { Phone } from './phone';

/** Redux times its own checks, which says nothing of the app. */
const OF_A_BUSY_MACHINE = /Middleware took \d+ms/;

/** Serves the stand-in to a phone while a file's tests run, and gives them its owner's eyes and thumb. */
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
        if (!OF_A_BUSY_MACHINE.test(String(parts[0]))) warnings.push(parts);
      });
    }
  }, 60_000);

  afterAll(async () => {
    await app.close();
    standIn.kill();
  });

  /** Waits for something to be drawn, and for all that follows from its size. */
  async function see(what: string | RegExp) {
    const { screen } = app;
    const found = await app.until(() =>
      typeof what === 'string' ? screen.getAllByTestId(what) : screen.getAllByText(what),
    );
    await layOut(app, phone);
    expect(findLooseTexts(app)).toEqual([]);
    return found[0] as NonNullable<(typeof found)[0]>;
  }

  async function press(what: string | RegExp) {
    const button = await see(what);
    await app.act(async () => void app.fireEvent.press(button));
  }

  return {
    launch: () => (app = launchApp(phone)),
    see,
    press,

    /** From the login screen on, as far as the last page of the question about notifications. */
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

    /** Takes one step after the other. None may leave a warning in the console. */
    async walk(steps: (() => Promise<void>)[]) {
      for (const step of steps) {
        await step();
        expect({ [step.name]: warnings }).toEqual({ [step.name]: [] });
      }
    },
  };
}
