import { json } from '../http';
import type { Personas } from '../personas';
import type { Persona } from '../personas/persona';
import type { Sessions } from '../sessions';

const findParty = ({ partyId }: Persona) =>
  partyId ? json({ partyId }) : json({ message: 'No PartyId Found' }, 404);

/** Returns the trial features for the products that the customer has. */
const offerLabsFeatures = ({ mobile, triesTvHub }: Persona) =>
  json({
    'native-mobile-settings': mobile.sims.length > 0,
    'native-vendra': triesTvHub,
    // Every customer with a hub can prioritise a device, whatever they would choose here.
    'device-prioritisation': false,
  });

const handlers: Record<string, (persona: Persona, accessToken: string) => Response> = {
  '/api/user/profile': ({ partyId, hidesPartyId, trackingId, airshipUserId }, accessToken) =>
    json({
      partyID: hidesPartyId ? undefined : partyId,
      profile: { tracking_id: trackingId },
      oauth: accessToken,
      airshipUserId,
    }),
  '/api/tolvin/party_id': findParty,
  '/api/customer': findParty,
  '/api/user/features': offerLabsFeatures,
};

/**
 * The REST services that the app uses in addition to the gateway: the customer's profile, party id
 * and trial features.
 */
export const createAppServices =
  (personas: Personas, sessions: Sessions) =>
  (request: Request): Response => {
    const path = new URL(request.url).pathname.replace(/^.*?(?=\/api\/)/, '');
    const handle = handlers[path];
    if (!handle) return json({ message: `No service at ${path}` }, 404);

    const token = request.headers.get('X-ORVOCESIDAT02') ?? request.headers.get('IZJGRQUM43') ?? '';
    const session = sessions.find(token);
    const persona = session && !session.isExpired && personas.find(session.personaId);
    return persona ? handle(persona, token) : json({ message: 'Unauthorized' }, 401);
  };
