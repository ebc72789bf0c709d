/** Cookies that identify the customer to the operator's servers and web pages. */
export const COOKIE_OAUTH2_TOKEN = '__Secure-orvoCEsidat02';
export const COOKIE_OAUTH_TOKEN = 'izjgRQum43';
export const COOKIE_OAUTH2_ID_TOKEN = '__Igtwos-tjrlDZufrsju68';
export const COOKIE_SSO_TOKEN = 'orvoSSO';
export const COOKIE_SSO_SECURE_TOKEN = 'orvoCEsidsso01';
export const COOKIE_TRACKING_ID = 'orvoCEsidtrk01';
export const COOKIE_GSM_SESSION_ID = '__Secure-orvoCEdtsid';
export const COOKIE_GEO_KEY = 'geo';
export const COOKIE_VERSION_KEY = 'veDezoZazVersion';
export const COOKIE_SOURCEPOINT_KEY = 'authId';
export const COOKIE_ORVO_OPTIMIZELY = 'orvoOptimizelyUserId';
export const COOKIE_OPTIMIZELY = 'optimizelyEndUserId';
