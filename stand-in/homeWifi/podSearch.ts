import type { Home } from './home';

// Nobody can plug in a simulated Wi-Fi pod. Instead, all offline pods start when the app searches
// for pods.

/** How long a pod takes to start, in milliseconds. */
const STARTING_TIME = 40_000;

export function lookForPods({ pods }: Home) {
  for (const pod of pods) {
    if (!pod.link.isOnline && !pod.isArranged) pod.onlineAt ??= Date.now() + STARTING_TIME;
  }
}

export function followPods({ pods }: Home) {
  for (const pod of pods) {
    if (pod.onlineAt === undefined || Date.now() < pod.onlineAt) continue;
    Object.assign(pod, { link: { isOnline: true, since: pod.onlineAt }, onlineAt: undefined });
  }
}
