import { readOperations } from 'testing/readOperations';
import { completeResponse, essentialFields, PartialResponse } from './completeResponse';
import { getOperationName } from './documents';

const amara = { id: 'sim-amara', usage: '18.5GB', dataPlans: ['25GB'] };
const maya = { id: 'sim-maya', usage: '4GB', dataPlans: ['10GB'] };
// The reference is that of the model.
const landing = { reference: 'POD', status: 'ACTIVE', serialNumber: 'A' };
const loft = { reference: 'POD', status: 'PREACTIVE', serialNumber: 'B' };
const last = {
  products: [landing, loft],
  mobile: { plans: [amara, maya], devices: ['Arc'] },
  me: { bills: ['May'] },
  accounts: [{ currency: 'GBP', bills: ['May'] }],
  bill: { month: 'May', total: 50 },
};

const complete = (partial: object, paths: (string | number)[][], stored: unknown = last) =>
  completeResponse(
    'query StashpotRollData { mobile }',
    partial,
    paths.map((path) => ({ path })),
    stored,
  );

test.each<[string, object, (string | number)[][], object]>([
  [
    'the field that failed, but no other null',
    { mobile: { plans: [], devices: null }, me: null },
    [['mobile', 'devices']],
    { mobile: { plans: [], devices: ['Arc'] }, me: null },
  ],
  [
    'the parent of the field that failed, if that is null',
    { mobile: { plans: [] }, me: null },
    [['me', 'bills', 0, 'total']],
    { mobile: { plans: [] }, me: { bills: ['May'] } },
  ],
  [
    'the field of the item with the same id',
    { mobile: { plans: [{ ...maya, usage: null }, amara] } },
    [['mobile', 'plans', 0, 'usage']],
    { mobile: { plans: [maya, amara] } },
  ],
  [
    'a plain value together with its object',
    { bill: { month: 'June', total: null } },
    [['bill', 'total']],
    { bill: { month: 'May', total: 50 } },
  ],
  [
    'a plain value together with its item',
    { mobile: { plans: [{ ...maya, usage: null, dataPlans: ['20GB'] }] } },
    [['mobile', 'plans', 0, 'usage']],
    { mobile: { plans: [maya] } },
  ],
  [
    'items without an id together with their list',
    {
      accounts: [
        { currency: 'EUR', bills: null },
        { currency: 'EUR', bills: [] },
      ],
    },
    [['accounts', 0, 'bills']],
    { accounts: [{ currency: 'GBP', bills: ['May'] }] },
  ],
  [
    'nothing for an item whose id another one shares',
    { products: [landing, { ...loft, serialNumber: null }] },
    [['products', 1, 'serialNumber']],
    { products: [landing, { ...loft, serialNumber: undefined }] },
  ],
  [
    'nothing for a new item',
    { mobile: { plans: [{ id: 'sim-new', note: null }] } },
    [['mobile', 'plans', 0, 'note']],
    { mobile: { plans: [{ id: 'sim-new', note: undefined }] } },
  ],
  [
    'nothing in a list without ids that the last response did not have',
    { offers: [{ title: 'Kids', note: null }, { title: 'Cinema' }] },
    [['offers', 0, 'note']],
    { offers: [{ title: 'Kids', note: undefined }, { title: 'Cinema' }] },
  ],
])('fills in %s', (_, partial, paths, completed) => {
  expect(complete(partial, paths)).toEqual(completed);
});

test.each<[string, object, (string | number)[][], boolean]>([
  [
    'an essential field',
    { mobile: { account: { stashpot: { currentBalance: null } } } },
    [['mobile', 'account', 'stashpot', 'currentBalance']],
    false,
  ],
  ['what contains an essential field', { mobile: null }, [['mobile']], false],
  ['another field', { mobile: { plans: [], devices: null } }, [['mobile', 'devices']], true],
])('whether a response is usable if %s remains unknown', (_, partial, paths, isUsable) => {
  expect(complete(partial, paths, null) !== undefined).toBe(isUsable);
});

test('essential fields belong to operations that exist', () => {
  const queries = Object.keys(essentialFields).map((name) => `query ${name}`);
  expect(readOperations().map(getOperationName)).toEqual(expect.arrayContaining(queries));
});

test('an error without a path may have caused any null', () => {
  const respond = (stored: unknown) =>
    completeResponse('query UserProfile { me }', { identity: null }, [{}], stored);
  const identity = { permissions: [] };
  expect(respond({ identity })).toEqual({ identity });
  expect(respond(undefined)).toBeUndefined();
});

test.each([
  ['mobile.account', true],
  ['mobile.plans', false],
  ['mobile.plans.usage.data', false],
])('tells whether a partial response has all of %s', (field, isWhole) => {
  const path = ['mobile', 'plans', 0, 'usage'];
  expect(new PartialResponse([{ path }]).hasAll(field)).toBe(isWhole);
  expect(new PartialResponse([{ path }, {}]).hasAll(field)).toBe(false);
});
