import type { Order } from 'core/gateway/schema';
import { inDays } from '../personas/dates';

/** An order that has not arrived yet. `news` is its status message on the operator's site. */
export type OpenOrder = Order & { title: string; news: string; steps: string[] };

export const delivery = { type: 'DELIVERY', subtype: 'COURIER' };

/** Returns an order that has just been placed and comes by post. */
export const parcel = (title: string, news: string, ...steps: string[]): OpenOrder => ({
  title,
  events: [delivery],
  news,
  steps: ['We’ll text you once it’s on its way.', ...steps],
});

export function morningVisit(days: number) {
  const at = (time: string) => inDays(days).replace('00:00', time);
  const visit = { startTime: at('08:00'), endTime: at('13:00') };
  return { type: 'VISIT', subtype: 'SCHEDULED', visit };
}

export const describeDay = (days: number) =>
  new Date(inDays(days)).toLocaleDateString('en-GB', {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    timeZone: 'UTC',
  });
