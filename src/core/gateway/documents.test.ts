import { extractQueryNameFrom, getOperationName } from './documents';

test.each([
  ['\n    query UserProfile {\n  me', 'query UserProfile', 'query/UserProfile'],
  [
    'mutation startJourney($intent: String) { a }',
    'mutation startJourney',
    'mutation/startJourney',
  ],
  ['{ me }', undefined, ''],
])('%j is called %s in logs and %s in spans', (document, logged, traced) => {
  expect(getOperationName(document)).toBe(logged);
  expect(extractQueryNameFrom(document)).toBe(traced);
});
