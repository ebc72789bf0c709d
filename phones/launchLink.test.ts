import { accompany } from './device/accompany';
import { createPhone } from './device/phone';

jest.mock('content/dynamic/screens', () => ({
  ...jest.requireActual('content/dynamic/screens'),
  DynamicArticleScreen() {
    throw new Error('The article is broken');
  },
}));

const isAndroid = process.env.EXPO_OS === 'android';
const phone = createPhone();
const { launch, see, press, pressSignIn } = accompany(phone);

test('a link to a screen that crashes is not followed again after a restart', async () => {
  let app = launch();
  await press(/^Accept all$/);
  await pressSignIn();
  await press('secondary-cta');
  if (isAndroid) await press('no-cta');
  await see(/Hello Amara/);
  await app.close();

  // The same entry contains other values, which change earlier.
  const readRefreshToken = () =>
    /refreshToken\W+([\w-]+)/.exec([...phone.keychain.values()].join())?.[1];
  const oldToken = readRefreshToken();
  expect(oldToken).toBeDefined();
  phone.launchLink = 'https://www.orvo.example/app/article?id=better-wifi';
  app = launch();
  // Each refresh token works only once, so the customer stays signed in only if the new one is kept.
  await app.until(() => expect(readRefreshToken()).not.toBe(oldToken));
  await press(/^Try again$/);
  await app.until(() => expect(phone.restarts).toBe(1));
  await app.close();

  app = launch();
  await see(/Hello Amara/);
  await app.close();

  // A new launch by the same link follows it.
  launch();
  await see(/having technical difficulties/);
}, 300_000);
