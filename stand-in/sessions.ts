import { randomUUID } from 'node:crypto';

const LIFETIME_IN_SECONDS = 3600;

/** The session of one customer, from sign-in to sign-out. */
type Session = {
  personaId: string;
  refreshToken: string;
  spentRefreshTokens: Set<string>;
  /** The expiry of each access token, in epoch milliseconds. */
  accessTokens: Map<string, number>;
};

export type Grant = { accessToken: string; refreshToken: string; expiresInSeconds: number };

/** The sessions of all signed-in customers, shared by all services. */
export function createSessions() {
  const sessions = new Set<Session>();

  const findBy = (holds: (session: Session) => boolean) => [...sessions].find(holds);

  function grant(session: Session): Grant {
    const accessToken = randomUUID();
    session.refreshToken = randomUUID();
    session.accessTokens.set(accessToken, Date.now() + LIFETIME_IN_SECONDS * 1000);
    const { refreshToken } = session;
    return { accessToken, refreshToken, expiresInSeconds: LIFETIME_IN_SECONDS };
  }

  return {
    issue(personaId: string): Grant {
      const session: Session = {
        personaId,
        refreshToken: '',
        spentRefreshTokens: new Set(),
        accessTokens: new Map(),
      };
      sessions.add(session);
      return grant(session);
    },

    /**
     * Exchanges a refresh token for new tokens. A refresh token works only once. If it is used
     * again, it may have been stolen, so the session ends.
     */
    renew(refreshToken: string): Grant | undefined {
      const session = findBy((held) => held.refreshToken === refreshToken);
      if (session) {
        session.spentRefreshTokens.add(refreshToken);
        return grant(session);
      }
      const compromised = findBy((held) => held.spentRefreshTokens.has(refreshToken));
      if (compromised) sessions.delete(compromised);
    },

    /** Returns undefined if the token was never issued, or if its session has ended. */
    find(accessToken: string) {
      const session = findBy((held) => held.accessTokens.has(accessToken));
      if (!session) return;
      const expiresAt = session.accessTokens.get(accessToken) ?? 0;
      return { personaId: session.personaId, isExpired: expiresAt <= Date.now() };
    },

    /** Ends the session to which an access or refresh token belongs. */
    end(token: string) {
      const session = findBy((held) => held.refreshToken === token || held.accessTokens.has(token));
      if (session) sessions.delete(session);
    },

    /** Expires every access token issued so far. The refresh tokens still work. */
    expireAccessTokens() {
      for (const { accessTokens } of sessions) {
        for (const token of accessTokens.keys()) accessTokens.set(token, 0);
      }
    },

    clear: () => sessions.clear(),
  };
}

export type Sessions = ReturnType<typeof createSessions>;
