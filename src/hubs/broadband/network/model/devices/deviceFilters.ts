import { deviceSearch } from 'config/copy/homeWifi/devices';
import type { BroadbandDeviceType } from 'core/gateway/schema';
import { straightenQuotes } from 'helpers/text';
import type { Device } from '..';

/** A filter chip. The label is shown, and also decides which devices the chip matches. */
export type ChipItem = { label: string; analyticsElement?: string };

type Kind = Pick<Device, 'type'>;

const { chips } = deviceSearch;

const deviceTypeLabels: Partial<Record<BroadbandDeviceType, string>> = {
  PHONE: chips.phone,
  GAMES_CONSOLE: chips.console,
  LAPTOP: chips.computer,
  DESKTOP: chips.computer,
  TV: chips.tv,
  TABLET: chips.tablet,
};

const defaultFilterChips: readonly ChipItem[] = Object.values(chips).map((label) => ({ label }));

const labelOf = ({ type }: Kind) => (type && deviceTypeLabels[type]) || chips.other;

/** Does not use the phone's locale, because looking it up for each name is slow. */
const simplify = (text: string) => straightenQuotes(text.toLowerCase());

/** Searches both the decoded name and the name as the platform sends it. */
export function isTextInDeviceName(text: string, device: Pick<Device, 'name' | 'displayName'>) {
  // Some keyboards add a space after each word.
  const wanted = simplify(text.trim());
  return [device.displayName, device.name].some((name) => simplify(name).includes(wanted));
}

export const isSelectedDeviceType = ({ label }: ChipItem, device: Kind) =>
  label === chips.all || label === labelOf(device);

/** Returns "All" and the chips that match at least one of the devices, in the given order. */
export function getFilterLabels(devices: readonly Kind[], offered = defaultFilterChips) {
  const present = new Set([chips.all, ...devices.map(labelOf)]);
  return offered.filter(({ label }) => present.has(label));
}

export const generateChipsAccessibilityLabel = ({ label }: ChipItem) =>
  label === chips.all
    ? deviceSearch.showAllAccessibilityLabel
    : deviceSearch.filterAccessibilityLabel(label);

export const getDisplayText = (text: string, length = 30) =>
  text.length > length ? `${text.slice(0, length)}...` : text;
