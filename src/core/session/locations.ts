/** The data layer locations of sign-in events. */
export const OAuth2DataLayerLocations = {
  Login: 'use-oauth2-login',
  Refresh: 'use-oauth2-refresh',
  Logout: 'use-oauth2-logout',
  RefreshIfCloseToExpiry: 'use-oauth2-refresh-if-close-to-expiry',
  Interceptor: 'oauth2-interceptor',
  Monitor: 'oauth2-monitor',
  Unrevoked: 'oauth-2-retry-revocation-failed-tokens',
  Wrapper: 'oauth2-wrapper',
} as const;
