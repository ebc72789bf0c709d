import { UmlautConfigDefault } from 'config/remote';
import { checkProductHoldingMatch, decideMeasurement } from './decideMeasurement';

type Facts = Parameters<typeof decideMeasurement>[0];

test.each<[string, Partial<Facts>, ReturnType<typeof decideMeasurement>]>([
  ['a newcomer in the cohort is asked', {}, 'onAndAsk'],
  ['a newcomer outside it is left alone', { isUserInCohort: false }, 'asItIs'],
  ['the cohort is only for newcomers', { status: 'ACTIVE', isUserInCohort: false }, 'on'],
  ['withdrawn consent outranks an earlier yes', { status: 'ACTIVE', canEnableSDK: false }, 'off'],
  ['an opt-out outranks everything', { status: 'TERMINATED' }, 'off'],
  ['an unknown status switches nothing on', { status: undefined }, 'asItIs'],
  ['but without consent, off', { status: undefined, canEnableSDK: false }, 'off'],
])('%s', (_, facts, decision) => {
  const eligible: Facts = { canEnableSDK: true, isUserInCohort: true, status: 'INACTIVE' };
  expect(decideMeasurement({ ...eligible, ...facts })).toBe(decision);
});

test.each([
  [{ mobile: true }, true],
  [{ mobile: false, tv: true }, false],
  [undefined, false],
])('holding %j is in the default cohort: %s', (portfolio, isIn) => {
  expect(checkProductHoldingMatch(UmlautConfigDefault, portfolio && { portfolio })).toBe(isIn);
});
