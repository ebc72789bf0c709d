import { KOVAV2LinkOverrides } from './contentLinks';

test.each([
  ['prod', 'B'],
  ['dev', 'A'],
  ['preview', 'default'],
  ['qa', 'default'],
])('in the environment "%s", a content link opens %s', (environment, expected) => {
  const overrides = [
    { 'my-orvo-app-v2-dev': { url: 'A' } },
    { 'my-orvo-app-v2-preview': { url: '' } },
    { 'my-orvo-app-v2-preview': { url: 'too late' } },
    { 'my-orvo-app-v2-prod': { url: 'B' } },
  ];
  expect(KOVAV2LinkOverrides(environment, 'default', overrides)).toBe(expected);
});
