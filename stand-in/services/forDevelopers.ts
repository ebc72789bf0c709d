import { createHash } from 'node:crypto';
import { json, type Service } from '../http';
import type { Personas } from '../personas';

/** Lists the sample customers whose data the stub gateway can return. */
export const createPersonaServer =
  (personas: Personas): Service =>
  (request) =>
    new URL(request.url).pathname.endsWith('/personas')
      ? json(personas.list().map(({ id, about }) => ({ about, personaNames: [id] })))
      : json({ message: 'The only address here is /personas' }, 404);

/**
 * Returns the 38-digit id by which the marketing service identifies a visitor. A customer always
 * gets the same id.
 */
export const serveVisitorId: Service = (request) => {
  const query = new URL(request.url).searchParams;
  if (!query.get('d_orgid')) return json({ errors: [{ msg: 'd_orgid is missing' }] }, 400);

  const digest = createHash('sha256').update(`${query.get('d_cid')}`);
  return json({ d_mid: String(BigInt(`0x${digest.digest('hex')}`)).slice(0, 38) });
};
