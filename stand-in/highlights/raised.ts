import type { Highlight } from 'core/gateway/schema';
import { inDays } from '../personas/dates';
import type { Persona } from '../personas/persona';
import {
  type HighlightDraft,
  type HighlightKind,
  highlightKinds,
  type RaisedHighlight,
} from './kinds';

const day = (time: string) => time.slice(0, 10).split('-').reverse().join('/');
const moment = (time: string) => `${day(time)} ${time.slice(11, 16)}`;

const raiseForOrders = (customer: Persona) =>
  customer.orders.map(({ events, news }, index): RaisedHighlight => {
    const { startTime: start, endTime: end } = events?.[0]?.visit ?? {};
    // The app tells two updates about orders apart by their time.
    const timestamp = inDays(-1 - index);
    if (!start || !end) return { id: 'IN_FLIGHT_ORDERS', description: news, timestamp };
    const description = `Visit scheduled for ${day(start)}, between ${moment(start)} and ${moment(end)}.`;
    return { id: 'IN_FLIGHT_VISITS_SCHEDULED', description };
  });

const raiseForHub = ({ home }: Persona): RaisedHighlight[] =>
  home?.unboxing && !home.isActivated ? [{ id: 'PLUG_IN_HUB' }] : [];

/** Returns the highlights that the customer has not dealt with yet. */
export const listHighlights = (customer: Persona) =>
  [...customer.highlights, ...raiseForOrders(customer), ...raiseForHub(customer)]
    .filter(({ id }) => !customer.settledHighlights.has(id))
    .map((raised): HighlightDraft & Highlight => ({
      type: 'ACTION',
      severity: { level: 'NORMAL' },
      timestamp: inDays(-1),
      cta: { id: highlightKinds[raised.id].opens },
      ...highlightKinds[raised.id],
      ...raised,
    }));

export const isRaised = (customer: Persona, kind: HighlightKind) =>
  listHighlights(customer).some(({ id }) => id === kind);

export const settle = (customer: Persona, kind: HighlightKind) =>
  void customer.settledHighlights.add(kind);
