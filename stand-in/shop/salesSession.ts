import { randomUUID } from 'node:crypto';
import type { Persona } from '../personas/persona';
import type { Offer } from './offers';

type SalesSession = { id: string; lastSeen: number; basket: Offer[] };

const thirtyMinutes = 30 * 60 * 1000;
const sessions = new WeakMap<Persona, SalesSession>();

/**
 * The gateway and the web shop share this session. After 30 minutes without a request, a new one
 * begins with an empty basket.
 */
export function openSalesSession(customer: Persona) {
  const known = sessions.get(customer);
  const isOpen = known && Date.now() - known.lastSeen < thirtyMinutes;
  const session = isOpen ? known : { id: randomUUID(), lastSeen: 0, basket: [] };
  session.lastSeen = Date.now();
  sessions.set(customer, session);
  return session;
}
