import type { Handset } from '../shared/Handset';

const endings = ['th', 'st', 'nd', 'rd'];

export function getSuffix(count: number) {
  const isTeen = count % 100 >= 11 && count % 100 <= 13;
  return `${count}${(!isTeen && endings[count % 10]) || 'th'} device`;
}

/**
 * Returns analytics names that tell handsets of the same model apart: "Halden Arc 9 (2nd device)".
 */
export const getDeviceNames = (handsets: readonly Pick<Handset, 'displayName'>[]) =>
  handsets.map(({ displayName }, index) => {
    const alike = handsets.slice(0, index + 1).filter((other) => other.displayName === displayName);
    return `${displayName} (${getSuffix(alike.length)})`;
  });
