export const LogLevel = { INFO: 'info', WARN: 'warn', ERROR: 'error' } as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

export const DEFAULT_LOG_KEY = 'app.generic.log';

/** Actions of the app. */
export const ActionType = {
  APP: 'app',
  APP_STARTUP: 'app.startup',
  APP_STARTUP_AUTHORIZATION: 'app.startup.authorized',
  SESSION_RESTORATION: 'app.session.restoration',
  URBAN_AIRSHIP: 'app.urban_airship',
  APP_STATE_BACKGROUND: 'app.state.background',
  APP_WEBVIEW: 'app.webview',
  APP_WEBVIEW_MESSAGE: 'app.webview.message',
  APP_REFETCH: 'app.refetch',
  MAINTENANCE_MODE: 'app.maintenance.mode',
  MAINTENANCE_MODE_HOME: 'app.maintenance.mode.home',
  MAINTENANCE_MODE_TV: 'app.maintenance.mode.tv',
  MAINTENANCE_MODE_BROADBAND: 'app.maintenance.mode.broadband',
  MAINTENANCE_MODE_MOBILE: 'app.maintenance.mode.mobile',
  MAINTENANCE_MODE_PROTECT: 'app.maintenance.mode.protect',
  MAINTENANCE_MODE_VIP: 'app.maintenance.mode.vip',
  KOVA_NODE: 'app.kova_node',
  FORCED_UPGRADE: 'app.forced.upgrade',
  STORE_KEYCHAIN: 'app.redux.keychain',
  V2_KEYCHAIN: 'app.v2.keychain',
  LOGOUT: 'app.logout',
  SHARE_WIFI_DETAILS: 'app.corv.share_wifi_details',
  APP_NETWORK_STATUS: 'app.network',
  APP_DEEPLINK: 'app.deeplink',
  VANTOR: 'app.vantor',
  VANTOR_UNAUTH_BLOCK: 'app.vantor.query.unauthenticated_blocked',
  PERMISSIONS_OVERRIDE: 'app.permissions.override',
  CORV_ONBOARDING: 'app.corv.onboarding',
  PROFILE_NAME_RESTRICTED: 'app.corv.profile_name_restricted',
  RENDER_ERROR_SCREEN: 'app.screen.error.layout',
  LOAD_REMOTE_CONFIG: 'app.startup.remote_config.load',
  LOADING_SPINNER: 'app.loading_spinner',
  VIP_STRETCH_HIDDEN: 'app.vip.stretch.hidden',
  IDENTITY_TOKEN: 'app.identity_token',
  FETCH_PARTY_ID: 'app.startup.fetch_party_id',
  UMLAUT_OPT_IN_SCREEN: 'app.umlaut.opt.in.screen',
  UMLAUT_YES_PLEASE: 'app.umlaut.yes.please',
  UMLAUT_NO_THANKS: 'app.umlaut.no.thanks',
  UMLAUT_CALL_CONSENT_ACCEPTED: 'app.umlaut.call.consent.accepted',
  UMLAUT_CALL_CONSENT_REJECTED: 'app.umlaut.call.consent.rejected',
  UMLAUT_LOCATION_CONSENT_ACCEPTED: 'app.umlaut.location.consent.accepted',
  UMLAUT_LOCATION_CONSENT_REJECTED: 'app.umlaut.location.consent.rejected',
  UMLAUT_OPT_OUT_SCREEN: 'app.umlaut.opt.out.screen',
  UMLAUT_ENABLE_SDK: 'app.umlaut.enable.sdk',
  UMLAUT_DISABLE_SDK: 'app.umlaut.disable.sdk',
  UMLAUT_SDK_STATUS_ERROR: 'app.umlaut.sdk.status.error',
  UMLAUT_GUID_ERROR: 'app.umlaut.guid.error',
  UMLAUT_ENABLE_SDK_ERROR: 'app.umlaut.enable.sdk.error',
  UMLAUT_DISABLE_SDK_ERROR: 'app.umlaut.disable.sdk.error',
} as const;

/** Events that the app reacts to. */
export const EventType = {
  APP_ERROR: 'app.error',
  APP_STATE_CHANGED: 'app.state.changed',
  APP_STARTUP: 'app.startup',
  APP_STARTUP_AUTHORIZATION: 'app.startup.authorized',
  APP_STARTUP_AUTHORIZATION_DENIED: 'app.startup.authorization.denied',
  PERMISSIONS_OVERRIDE_STARTUP: 'app.permissions.override.startup',
  PERMISSIONS_OVERRIDE_TV: 'app.permissions.override.tvscreen',
  PERMISSIONS_OVERRIDE_BB: 'app.permissions.override.bbscreen',
  SESSION_RESTORATION_STARTED: 'app.session.restoration.started',
  SESSION_RESTORATION_COMPLETED: 'app.session.restoration.completed',
  SESSION_RESTORATION_FAILED: 'app.session.restoration.failed',
  SESSION_RESTORATION_CIPHER_STORAGE_FOUND: 'app.session.restoration.found_cipher',
  UA_UNDEFINED_PARTY_ID: 'app.urban_airship.undefined_party_id',
  UA_TOKEN_GENERATED: 'app.urban_airship.token_generated',
  UA_FAILED_TO_IDENTIFY_USER: 'app.urban_airship.failure_to_identify_user',
  UA_FAILED_TO_ADD_CHANNEL_TAGS: 'app.urban_airship.failure_to_add_channels',
  APP_WEBVIEW_LOAD_START: 'app.webview.load_start',
  APP_WEBVIEW_LOAD_END: 'app.webview.load_end',
  APP_WEBVIEW_LOAD_ERROR: 'app.webview.load_error',
  APP_WEBVIEW_CONTENT_PROCESS_TERMINATED: 'app.webview.content_process_terminated',
  APP_WEBVIEW_HTTP_ERROR: 'app.webview.http_error',
  CORV_SHARE_WIFI_DETAILS_ERROR: 'app.corv.failed_to_share_wifi',
  CORV_BROADBAND_TYPE_NOT_RECOGNISED: 'app.corv.broadband_type_not_recognised',
  CORV_PROFILE_NAME_RESTRICTED_ERROR: 'app.corv.profile_name_restricted_error',
  NAVIGATION_CHANGE: 'Navigation change',
  STORE_KEYCHAIN_RESTORED: 'app.redux.keychain.restored',
  KEYCHAIN_WIPE_SUCCESS: 'app.keychain.wipe.success',
  V2_KEYCHAIN_WIPE_FAILED: 'app.v2.keychain.wipe.failed',
  LOGOUT_SUCCESS: 'app.logout.success',
  LOGOUT_FAILED: 'app.logout.error',
  APP_NETWORK_CONNECTION: 'app.network.status',
  VANTOR_SUCCESS: 'app.vantor.success',
  VANTOR_RESOLVER_ERROR: 'app.vantor.resolver.response_includes_error',
  VANTOR_HTTP_NETWORK_ERROR: 'app.vantor.axios.network_error',
  VANTOR_UNAUTHENTICATED_ERROR: 'app.vantor.unauthenticated_error',
  VANTOR_REFETCH: 'app.vantor.query.refetched',
  HTTP_TIMEOUT: 'app.axios.timeout_error',
  UNKNOWN_HTTP_ERROR: 'app.axios.error.unknown',
  LOAD_REMOTE_CONFIG_ERROR: 'app.startup.remote_config.load_error',
  LOAD_REMOTE_CONFIG_SUCCESS: 'app.startup.remote_config.success',
  IDENTITY_TOKEN_ERROR: 'app.startup.fetch_party_id.identity.error',
  IDENTITY_TOKEN_SUCCESS: 'app.startup.fetch_party_id.identity.success',
  KVT_TOKEN_ERROR: 'app.startup.fetch_party_id.kvt.error',
  KVT_TOKEN_SUCCESS: 'app.startup.fetch_party_id.kvt.success',
} as const;

// The names of the details in a log entry.
export const SESSION_RESTORATION_FOUND_PREFERENCES = 'app.session.restoration.storage.keys';
export const SESSION_RESTORATION_FAILURE_DETAILS = 'app.session.restoration.failed.details';
export const SESSION_RESTORATION_TRACKING_ID_DETAILS =
  'app.session.restoration.tracking_id.details';
export const APP_WEBVIEW_URL = 'app.webview.url';
export const APP_WEBVIEW_MESSAGE_TAG = 'app.webview.message.tag';
export const APP_WEBVIEW_MESSAGE_DATA = 'app.webview.message.data';
export const APP_WEBVIEW_URL_CHANGE = 'app.webview.url_change';
export const APP_WEBVIEW_ERROR_DOMAIN = 'app.webview.error.domain';
export const APP_WEBVIEW_ERROR_CODE = 'app.webview.error.code';
export const APP_WEBVIEW_ERROR_DESCRIPTION = 'app.webview.error.description';
export const VANTOR_REFETCH_COMPONENT = 'app.vantor.query.refetched.by.component';
export const LOAD_REMOTE_CONFIG_ERROR_DETAILS = 'app.startup.remote_config.load_error.details';

export enum ErrorCode {
  ERROR = 970,
  CANCELLED = 971,
  TIMEOUT = 972,
  PARSE = 973,
  SETUP = 974,
  UNKNOWN = 979,
}

const failure = (type: string, code = ErrorCode.ERROR) => ({ type, code });

/** Failures that are reported in more than one place, each with its log key and code. */
export const commonErrors = {
  appError: failure(EventType.APP_ERROR),
  sessionRestorationFailed: failure(EventType.SESSION_RESTORATION_FAILED),
  uaUndefinedPartyId: failure(EventType.UA_UNDEFINED_PARTY_ID),
  uaFailedToIdentifyUser: failure(EventType.UA_FAILED_TO_IDENTIFY_USER),
  uaFailedToAddChannelTags: failure(EventType.UA_FAILED_TO_ADD_CHANNEL_TAGS),
  logoutFailed: failure(EventType.LOGOUT_FAILED),
  corvFailedToShareWifi: failure(EventType.CORV_SHARE_WIFI_DETAILS_ERROR),
  corvBroadbandTypeNotRecognised: failure(EventType.CORV_BROADBAND_TYPE_NOT_RECOGNISED),
  corvProfileNameRestrictedError: failure(EventType.CORV_PROFILE_NAME_RESTRICTED_ERROR),
  vantorResolverError: failure(EventType.VANTOR_RESOLVER_ERROR),
  vantorHttpNetworkError: failure(EventType.VANTOR_HTTP_NETWORK_ERROR),
  vantorUnauthenticatedError: failure(EventType.VANTOR_UNAUTHENTICATED_ERROR),
  unknownError: failure(EventType.UNKNOWN_HTTP_ERROR),
  httpTimeoutError: failure(EventType.HTTP_TIMEOUT, ErrorCode.TIMEOUT),
  v2KeychainWipeFailed: failure(EventType.V2_KEYCHAIN_WIPE_FAILED),
  remoteConfigError: failure(EventType.LOAD_REMOTE_CONFIG_ERROR),
  identityTokenError: failure(EventType.IDENTITY_TOKEN_ERROR),
  kvtTokenError: failure(EventType.KVT_TOKEN_ERROR),
};
