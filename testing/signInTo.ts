import { setAuth } from 'core/store/authSlice';
import { setupStore } from 'core/store/setupStore';
import { setUser } from 'core/store/userSlice';
import { EN_GB, EN_IE } from 'helpers/locales';
import { createStandIn, type StandIn } from '../stand-in/createStandIn';
import { mockFetch } from '../stand-in/mockFetch';

/**
 * Returns a store with a signed-in sample customer, and the stand-in that responds to its requests.
 */
export function signInTo(standIn: StandIn = createStandIn(), customerId = 'amara') {
  const persona = standIn.personas.find(customerId);
  if (!persona) throw new Error(`No sample customer is called ${customerId}`);

  const { accessToken, refreshToken } = standIn.sessions.issue(persona.id);
  const store = setupStore();
  store.dispatch(
    setAuth({
      oAuth2Tokens: { accessToken, refreshToken },
      tokens: { partyID: persona.partyId, profile: { tracking_id: persona.trackingId } },
    }),
  );
  store.dispatch(
    setUser({ isAuthenticated: true, locale: persona.locale === EN_IE ? EN_IE : EN_GB }),
  );
  return { store, standIn, persona, asked: mockFetch(standIn) };
}
