import { minute } from './clock';
import type { Home } from './home';

// Nobody can plug in a simulated hub. Instead, the hub starts when the app first searches for it.

export function lookForHub({ unboxing }: Home) {
  if (unboxing) unboxing.soughtAt ??= Date.now();
}

/**
 * The hub is online one minute after the app first looked for it. Then a device joins every minute.
 */
export function followUnboxing(home: Home) {
  const { unboxing } = home;
  if (unboxing?.soughtAt === undefined) return;

  const started = unboxing.soughtAt + minute;
  if (Date.now() < started) return;
  Object.assign(home, { isActivated: true, link: { isOnline: true, since: started } });

  for (const [index, device] of home.devices.entries()) {
    const since = started + index * minute;
    if (since > Date.now() || !unboxing.toJoin.delete(device)) continue;
    Object.assign(device, { isForgotten: false, link: { isOnline: true, since } });
  }
}
