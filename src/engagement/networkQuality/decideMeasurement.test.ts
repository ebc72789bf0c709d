import { UmlautConfigDefault } from 'config/remote';
import { checkProductHoldingMatch, decideMeasurement } from './decideMeasurement';

type Facts = Parameters<typeof decideMeasurement>[0];

test.each<[string, Partial<Facts>, ReturnType<typeof decideMeasurement>]>([
  ['asks a new customer in the cohort', {}, 'onAndAsk'],
  ['changes nothing for a new customer outside the cohort', { isUserInCohort: false }, 'unchanged'],
  [
    'keeps measuring for an earlier customer outside the cohort',
    { status: 'ACTIVE', isUserInCohort: false },
    'on',
  ],
  [
    'stops measuring when the consent is withdrawn',
    { status: 'ACTIVE', canEnableSDK: false },
    'off',
  ],
  ['an opt-out outranks every other rule', { status: 'TERMINATED' }, 'off'],
  ['does not start measuring with an unknown status', { status: undefined }, 'unchanged'],
  [
    'stops measuring with an unknown status and no consent',
    { status: undefined, canEnableSDK: false },
    'off',
  ],
])('%s', (_, facts, decision) => {
  const eligible: Facts = { canEnableSDK: true, isUserInCohort: true, status: 'INACTIVE' };
  expect(decideMeasurement({ ...eligible, ...facts })).toBe(decision);
});

test.each([
  [{ mobile: true }, true],
  [{ mobile: false, tv: true }, false],
  [undefined, false],
])('a customer with %j is in the default cohort: %s', (portfolio, isIn) => {
  expect(checkProductHoldingMatch(UmlautConfigDefault, portfolio && { portfolio })).toBe(isIn);
});
