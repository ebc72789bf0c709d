import { settle, switchOn } from './phoneWithKits';

function start() {
  const { native } = switchOn();
  const { analytics }: typeof import('platform/analytics/kit') = require('platform/analytics/kit');
  return { ...native, analytics };
}

test('initialises the core first, and only once for both ports', () => {
  const { AEPCore, AEPOptimize } = switchOn().native;
  require('platform/personalisation/kit');
  require('platform/analytics/kit');

  expect(AEPCore.initialize.mock.calls).toEqual([[{ appId: 'our-app' }]]);
  expect(AEPOptimize.onPropositionsUpdate.mock.invocationCallOrder[0]).toBeGreaterThan(
    Number(AEPCore.initialize.mock.invocationCallOrder[0]),
  );
});

test('converts the details of states and actions to strings', () => {
  const { analytics, AEPCore } = start();
  const context = { type: 'view', position: 0, isNew: false, tiles: ['a'], url: undefined };
  const texts = { type: 'view', position: '0', isNew: 'false', tiles: '["a"]' };

  analytics.trackState('state', context);
  analytics.trackAction('press', context);

  expect(AEPCore.trackState.mock.calls).toStrictEqual([['state', texts]]);
  expect(AEPCore.trackAction.mock.calls).toStrictEqual([['press', texts]]);
});

test('forwards consents, events and sessions, and ignores the failure of an event', async () => {
  const { analytics, AEPCore, AEPEdge, AEPEdgeConsent, AEPAssurance } = start();
  AEPEdge.sendEvent.mockRejectedValue(new Error('offline'));

  analytics.setCollectConsent('p');
  analytics.setPrivacyStatus('opt-in');
  analytics.setPrivacyStatus('opt-out');
  analytics.sendExperienceEvent({ eventType: 'login' });
  analytics.startAssuranceSession('vedezozaz://?adb_validation_sessionid=1');
  await settle();

  expect(AEPEdgeConsent.update).toHaveBeenCalledWith({ consents: { collect: { val: 'p' } } });
  expect(AEPCore.setPrivacyStatus.mock.calls).toEqual([['OPT_IN'], ['OPT_OUT']]);
  expect(AEPEdge.sendEvent.mock.calls).toEqual([[{ xdmData: { eventType: 'login' } }]]);
  expect(AEPAssurance.startSession).toHaveBeenCalledWith(expect.stringContaining('sessionid=1'));
});

test('returns the ids of the visitor, or rejects if the kit does', async () => {
  const { analytics, AEPEdgeIdentity } = start();
  expect(await analytics.getExperienceCloudId()).toBe('4711');
  expect(await analytics.getUrlVariables()).toBe('adobe_mc=MCMID%3D4711');

  AEPEdgeIdentity.getUrlVariables.mockRejectedValue(new Error('Timed out'));
  await expect(analytics.getUrlVariables()).rejects.toThrow('Timed out');
});
