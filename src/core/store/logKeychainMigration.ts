import { getAdobeExperienceCloudId } from 'core/dataLayer/visitor';
import { postEntries } from 'core/logger/postEntries';
import { DEFAULT_LOG_KEY, LogLevel } from 'helpers/logKeys';
import { isDefined } from 'helpers/values';
import { device } from 'platform/device';
import type { AuthState } from './authSlice';

/** A stored slice is a JSON object whose values are JSON strings. */
type StoredAuth = Partial<Record<keyof AuthState, string>>;

const parse = <Value>(text?: string): Value | undefined => (text ? JSON.parse(text) : undefined);

/** Returns whether tokens are present, but never the tokens themselves. */
function getCustomLogDataFromTokens(text: string) {
  try {
    const stored = parse<StoredAuth>(text);
    const tokens = parse<AuthState['tokens']>(stored?.tokens);
    return {
      customerTrackingId: tokens?.profile?.tracking_id ?? '',
      sessionId: parse<string>(stored?.gsmSessionId) ?? '',
      legacyTokenPresent: isDefined(tokens?.oauth),
      oAuth2TokensPresent: isDefined(parse(stored?.oAuth2Tokens)),
    };
  } catch {
    return {};
  }
}

/**
 * Sends a report about moving the tokens to the keychain. Callers do not await it, so that it does
 * not delay reading the tokens.
 */
export async function logKeychainMigration(message: string, storedAuth?: string) {
  const entry = {
    level: LogLevel.INFO,
    key: DEFAULT_LOG_KEY,
    message,
    custom: {
      ...(storedAuth && getCustomLogDataFromTokens(storedAuth)),
      adobeExperienceCloudId: await getAdobeExperienceCloudId(),
      os: device.os,
      appVersion: device.version,
    },
  };
  await postEntries([JSON.stringify(entry)]);
}
