import { createHash } from 'node:crypto';
import { json, type Service } from '../http';
import type { Personas } from '../personas';

/** Lists the customers that the stub gateway can respond as. */
export const createPersonaServer =
  (personas: Personas): Service =>
  (request) =>
    new URL(request.url).pathname.endsWith('/personas')
      ? json(personas.list().map(({ id, about }) => ({ about, personaNames: [id] })))
      : json({ message: 'The only address here is /personas' }, 404);

/**
 * Returns the marketing service's id for a visitor: 38 digits, always the same for one customer.
 */
export const serveVisitorId: Service = (request) => {
  const query = new URL(request.url).searchParams;
  if (!query.get('d_orgid')) return json({ errors: [{ msg: 'd_orgid is missing' }] }, 400);

  const digest = createHash('sha256').update(`${query.get('d_cid')}`);
  return json({ d_mid: String(BigInt(`0x${digest.digest('hex')}`)).slice(0, 38) });
};
