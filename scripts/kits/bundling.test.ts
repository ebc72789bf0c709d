import { madeUpRelease } from '../../environments/madeUpRelease';
import { readSettings } from '../../environments/readSettings';
import { findPort, refuseAccidents } from './bundling';

const builds = {
  default: readSettings({}),
  local: readSettings({ ENVIRONMENT: 'local' }),
  production: readSettings(madeUpRelease),
};

type Build = keyof typeof builds;

test.each<[Build, string, string, boolean]>([
  ['production', 'android', 'platform/push', true],
  ['production', 'ios', 'platform/push/port', false],
  ['production', 'ios', 'platform/keychain', false],
  ['production', 'web', 'platform/push', false],
  ['local', 'ios', 'platform/push', false],
])('in a %s build for %s, %s is replaced by a kit: %p', (build, platform, name, isKit) => {
  expect(findPort(builds[build], name, platform)?.endsWith('kit.ts') ?? false).toBe(isKit);
});

test.each<[string, string, string | undefined]>([
  ['ios', 'platform/push', 'simulated.ts'],
  ['ios', 'platform/wifi', undefined],
  ['web', 'platform/wifi', 'simulated.ts'],
  ['web', 'platform/keychain', undefined],
])('a local build for %s replaces %s by %s', (platform, name, file) => {
  expect(findPort(builds.local, name, platform)?.split('/').at(-1)).toBe(file);
});

test.each<[Build, string, boolean, string | undefined]>([
  ['default', 'ios', true, 'needs ENVIRONMENT'],
  ['default', 'android', true, 'needs ENVIRONMENT'],
  ['default', 'android', false, undefined],
  ['default', 'web', true, undefined],
  ['local', 'ios', true, undefined],
  ['production', 'ios', true, undefined],
  ['production', 'web', true, 'for phones'],
  ['production', 'web', false, 'for phones'],
])('a %s build for %s (release: %p) fails with %p', (build, platform, isRelease, refusal) => {
  const bundle = () => refuseAccidents(builds[build], { platform, isRelease });
  if (refusal) expect(bundle).toThrow(refusal);
  else expect(bundle).not.toThrow();
});
