import { rewriteConfigurations } from './configurations';

test('sends every band with exactly six fields, and a missing switch counts as on', () => {
  const old = { ssid: 'Old', password: 'old-secret', securityLevel: 'WPA2' } as const;
  const received = [
    { ...old, band: 'GHZ_5', isEnabled: false, isBroadcastingEnabled: null, channel: 36 },
    { ...old, band: 'GHZ_2_4', isBroadcastingEnabled: false },
  ] as const;

  expect(rewriteConfigurations(received, () => ({ ssid: 'New' }))).toStrictEqual([
    { ...old, ssid: 'New', band: 'GHZ_5', isEnabled: false, isBroadcastingEnabled: true },
    { ...old, ssid: 'New', band: 'GHZ_2_4', isEnabled: true, isBroadcastingEnabled: false },
  ]);
});
