import type { ContentSection } from 'core/content';
import { parseISO } from 'date-fns/parseISO';
import { useIsFontScaled } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { type Device, getCurrentPrioritisedUntilTime } from '../../network/model';

/** Reasons why a device does not benefit from its priority. */
const DeviceStatusType = {
  Offline: 'offline',
  Paused: 'paused',
  Wired: 'wired',
  Downtime: 'downtime',
} as const;

const ELLIPSIS = '...';

function findObstacle(device?: Device) {
  if (!device?.isOnline) return DeviceStatusType.Offline;
  if (device.isWiredConnection) return DeviceStatusType.Wired;
  if (device.isPaused) return DeviceStatusType.Paused;
  return device.isDowntimeActive ? DeviceStatusType.Downtime : undefined;
}

/** Shortens by code points, so that an emoji is never cut in half. */
function shorten(name: string, limit: number) {
  const letters = [...name];
  if (letters.length <= limit) return name;
  return letters.slice(0, limit - ELLIPSIS.length).join('') + ELLIPSIS;
}

export function usePrioritisationBannerConfig(device?: Device) {
  const limit = useIsFontScaled() ? 12 : 20;

  function getBannerConfig(sections: readonly ContentSection[]) {
    const obstacle = findObstacle(device);
    const section = sections.find(({ key }) => key.includes(`.${obstacle ?? 'default'}`));
    const words = section?.body_text ?? '';
    const end = getCurrentPrioritisedUntilTime(parseISO(device?.prioritisation?.endsAt ?? ''));
    const situation = obstacle ? words : `${words} ${end}.`;
    const name = device?.displayName ?? '';
    const element = elements.managePrioritisationBanner;

    return {
      text: `${shorten(name, limit)} ${situation}`,
      accessibilityLabel: `${name} ${situation}`,
      analyticsElement: obstacle ? `${element}-${obstacle}` : element,
    };
  }

  return { getBannerConfig };
}
