import config from '../app.config';
import { madeUpRelease } from '../environments/madeUpRelease';
import { readSettings } from '../environments/readSettings';
import { boot } from './device/launchApp';
import { createPhone } from './device/phone';

const isAndroid = process.env.EXPO_OS === 'android';
const stores = {
  APP_STORE_URL: 'itms-apps://apps.apple.com/app/id1',
  PLAY_STORE_URL: 'https://play.google.com/store/apps/details?id=com.vedezozaz.app',
};

/** Like an iPhone, only answers for schemes that the app has declared. */
async function canOpenURL(url: string) {
  const declared: string[] = config.ios?.infoPlist?.LSApplicationQueriesSchemes ?? [];
  if (['https', ...declared].some((scheme) => url.startsWith(`${scheme}:`))) return true;
  throw new Error(`Unable to open URL: ${url}`);
}

test('“Update now” in a release opens the phone’s own store', async () => {
  const phone = createPhone();
  const links = { addListener() {}, removeListeners() {}, canOpenURL, openURL: jest.fn() };
  phone.modules = { LinkingManager: links, IntentAndroid: links };
  const { settings } = readSettings({ ...madeUpRelease, ...stores });
  Object.assign(phone.settings, settings);
  const { end } = boot(phone);

  await require('engagement/appUpdate/navigateToAppStore').navigateToAppStore();
  end();

  const store = isAndroid ? stores.PLAY_STORE_URL : stores.APP_STORE_URL;
  expect(links.openURL.mock.calls).toEqual([[store]]);
});
