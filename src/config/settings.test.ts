import { isInProductionEnvironment, KovaEnvironmentVariables } from './settings';

const { getBoolean, getValue, UpdateEnvironmentVariable } = KovaEnvironmentVariables;

test.each([
  ['true', true],
  ['TRUE', false],
  ['1', false],
])('the text %s is read as %s', (text, expected) => {
  UpdateEnvironmentVariable('WEBVIEW_DEBUG_ENABLED', text);
  expect(KovaEnvironmentVariables.WEBVIEW_DEBUG_ENABLED).toBe(expected);
});

test('a missing setting is off, and logs a warning', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(getBoolean('NO_SUCH_SETTING')).toBe(false);
  expect(warn).toHaveBeenCalledWith('Missing environment variable NO_SUCH_SETTING');
});

test('an override applies from the next read', () => {
  expect(isInProductionEnvironment()).toBe(false);
  UpdateEnvironmentVariable('KOVA_BUILD_ENV', 'production');
  expect(getValue('KOVA_BUILD_ENV')).toBe('production');
  expect(isInProductionEnvironment()).toBe(true);
});
