import { ScreenNames } from 'helpers/screens';
import { Extenders } from '../../../network/model';
import { decideSearch, type Facts } from './decideSearch';

const pod = (reference: string, status: 'ONLINE' | 'OFFLINE', name = `AS${reference}`) => ({
  reference,
  name,
  connection: { status },
  hardwareDetails: { serialNumber: `AS${reference}` },
});
const named = pod('1', 'ONLINE', 'Caf\\u00e9');
const fresh = pod('2', 'ONLINE');
const dark = pod('3', 'OFFLINE');

const notConnected = { screen: ScreenNames.CORV_POD_NOT_CONNECTED_MODAL };
const success = { screen: ScreenNames.CORV_POD_SUCCESS_MODAL, params: { podName: 'Café' } };
const list = (...referenceIds: string[]) => ({
  screen: ScreenNames.CORV_POD_CONNECTED_MODAL,
  params: { referenceIds },
});
const deadEnd = (pod: string) => ({
  screen: ScreenNames.CORV_NO_REGISTERED_PODS_MODAL,
  params: { pod },
});

test.each<[string, (typeof dark)[], Partial<Facts>, object | undefined]>([
  ['a hub without pods', [], {}, deadEnd('.connect')],
  ['all pods online', [named, fresh], {}, list('1', '2')],
  ['one pod is still offline', [named, dark], { responseCount: 10 }, undefined],
  [
    'one pod is still offline at the last response',
    [named, dark],
    { responseCount: 11 },
    list('1'),
  ],
  ['all pods are still offline at the last response', [dark], { responseCount: 11 }, notConnected],
  ['the chosen pod is unknown', [named], { wanted: '9' }, notConnected],
  ['the chosen pod has a name', [named, dark], { wanted: '1' }, success],
  ['the pod chosen by its serial number', [fresh, dark], { wanted: 'AS2' }, list('2')],
  ['the chosen pod is offline', [named, dark], { wanted: '3', responseCount: 10 }, undefined],
  ['the chosen pod stays offline', [dark], { wanted: '3', responseCount: 11 }, deadEnd('.manual')],
  [
    'the chosen pod stays offline on the second try',
    [dark],
    { wanted: '3', responseCount: 11, hasRetried: true },
    deadEnd('.contact'),
  ],
])('chooses the next screen of the search: %s', (_, pods, facts, outcome) => {
  expect(
    decideSearch({ pods: new Extenders(pods), responseCount: 1, hasRetried: false, ...facts }),
  ).toEqual(outcome);
});
