type LastSeenSession = {
  gsmSessionId?: string;
  /** Unix seconds. */
  gsmSessionIdLastUpdated?: number;
  sessionTimeExpiryMinutes?: number;
};

export function getIsSessionExpired({
  gsmSessionId,
  gsmSessionIdLastUpdated,
  sessionTimeExpiryMinutes = 30,
}: LastSeenSession): boolean {
  if (!gsmSessionId || !gsmSessionIdLastUpdated) return true;
  return Date.now() / 1000 > gsmSessionIdLastUpdated + sessionTimeExpiryMinutes * 60;
}
