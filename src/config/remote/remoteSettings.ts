import { defaultGranularMaintenanceConfig } from './documents/granularMaintenance';
import { UmlautConfigDefault } from './documents/networkQuality';
import {
  defaultBroadbandProspectConfig,
  defaultRoiBroadbandProspectConfig,
} from './documents/prospectFeatures';
import { defaultURLObfuscationRules, serializeRules } from './documents/urlRules';
import { defaultWaitingRoomConfig } from './documents/waitingRoom';

const flag = <Key extends string>(key: Key, byDefault: boolean | string = false) =>
  ({ key, type: 'Boolean', default: byDefault }) as const;

const amount = <Key extends string>(key: Key, byDefault: number) =>
  ({ key, type: 'Number', default: byDefault }) as const;

const text = <Key extends string>(key: Key, byDefault = '') =>
  ({ key, type: 'String', default: byDefault }) as const;

const json = <Key extends string>(key: Key, byDefault: object) =>
  text(key, JSON.stringify(byDefault));

/**
 * Everything that the operator can set: the name in the code, the operator's key and the default.
 */
export const remoteSettings = {
  CACHE_PERSIST_OFFLINE: flag('cache_persist_offline'),
  ENABLE_TRACKING_ID_COOKIE: flag('enable_tracking_id_cookie'),
  FEATURE_FLAG_CLEAR_WEBVIEW_COOKIES: flag('feature_flag_clear_webview_cookies'),
  FEATURE_FLAG_ENABLE_AEP_EDGE_EVENT: flag('feature_flag_enable_aep_edge_event'),
  FEATURE_FLAG_ENABLE_AEP_EXPERIMENT_QUEUE: flag('feature_flag_enable_aep_experiment_queue'),
  FEATURE_FLAG_ERROR_SCREEN_LOGOUT: flag('show_error_screen_logout', true),
  FEATURE_FLAG_SEND_ACCEPT_LANGUAGE_TO_VANTOR: flag('feature_flag_send_accept_language_to_vantor'),
  FEATURE_FLAG_SEND_TRACKING_ID_TO_VANTOR: flag('feature_flag_send_tracking_id_to_vantor'),
  FEATURE_FLAG_SEND_ADOBE_MC_TO_OAUTH_LOGIN: flag('feature_flag_send_adobe_mc_to_oauth_login'),
  FEATURE_FLAG_SHOW_CUSTOMER_GUIDANCE: flag('show_customer_guidance_feature'),
  FEATURE_FLAG_SHOW_ORVO_ASSISTANT_HOMESCREEN: flag('feature_flag_show_orvo_assistant_homescreen'),
  FEATURE_FLAG_ENABLE_EXPERIMENTS: flag('feature_flag_enable_experiments'),
  FEATURE_FLAG_ENABLE_EXPERIMENT_POPULATORS: flag('feature_flag_enable_experiment_populators'),
  FEATURE_FLAG_ENABLE_MEDALLIA: flag('feature_flag_enable_medallia'),
  FEATURE_FLAG_ENABLE_REMOTE_CONSENT_MANAGEMENT_IDS: flag(
    'feature_flag_enable_remote_consent_management_ids',
  ),
  FEATURE_FLAG_ENABLE_SOURCEPOINT_WEB_LOGGING: flag('feature_flag_enable_sourpoint_web_logging'),
  FEATURE_FLAG_NATIVE_VENDRA_JOURNEY: flag('feature_flag_native_vendra_journey'),
  FEATURE_FLAG_TV_PROSPECT_NATIVE: flag('feature_flag_tv_prospect_native'),
  FEATURE_FLAG_SHOW_STORIES_HOMESCREEN: flag('feature_flag_show_stories_homescreen'),
  FEATURE_FLAG_SKIP_LEGACY_ONBOARDING: flag('feature_flag_skip_legacy_onboarding'),
  FEATURE_FLAG_CORVANE: flag('feature_flag_corvane'),
  FEATURE_FLAG_TV_VENDRA_RECOMMENDATION_ROI: flag('feature_flag_tv_vendra_recommendation_roi'),
  FEATURE_FLAG_BROADBAND_EXISTING_RECOMMENDATION_ROI: flag(
    'feature_flag_broadband_existing_recommendation_roi',
  ),
  FEATURE_FLAG_BROADBAND_PROSPECT_RECOMMENDATION_ROI: flag(
    'feature_flag_broadband_prospect_recommendation_roi',
  ),
  FEATURE_FLAG_HOMESCREEN_RECOMMENDATION_ROI: flag('feature_flag_homescreen_recommendation_roi'),
  FEATURE_FLAG_CONTENTSQUARE_WEBVIEW_TRACKING: flag('feature_flag_contentsquare_webview_tracking'),
  FEATURE_FLAG_ENABLE_LIVE_PERSON: flag('feature_flag_enable_live_person'),
  FEATURE_FLAG_WEBVIEW_LOAD_STATE_LOGGING: flag('feature_flag_webview_load_state_logging'),
  SHOW_MAINTENANCE_MODE: flag('show_maintenance_mode', 'false'),
  VANTOR_REFETCH_ENABLED: flag('vantor_refetch_enabled'),
  QELM_LOGGING_ENABLED: flag('qelm_logging_new_enabled'),
  UMLAUT_ROLLOUT_ENABLED: flag('umlaut_rollout_enabled'),
  FEATURE_FLAG_ENABLE_WEBVIEW_SESSION_COOKIE: flag('feature_flag_enable_webview_session_cookie'),
  FEATURE_FLAG_SHOW_VIP_TAB_BAR_BADGE: flag('feature_flag_show_vip_tab_bar_badge'),
  DYNAMIC_SERVICE_CHECKER: flag('dynamic_service_checker'),
  FEATURE_FLAG_DISABLE_DUPLICATE_WEBVIEW_COOKIES: flag(
    'feature_flag_disable_duplicate_webview_cookies',
  ),
  FEATURE_FLAG_ENABLE_ZEOTAP: flag('feature_flag_enable_zeotap'),
  FEATURE_FLAG_SHOW_NETFLIX_AND_PRODUCT_CAROUSEL: flag(
    'feature_flag_show_netflix_and_product_carousel',
  ),
  FEATURE_FLAG_QELM_LOGGING_CONSUMER: flag('feature_flag_qelm_logging_consumer'),
  FEATURE_FLAG_SHOW_TV_TOP_CONTENT_HERO: flag('feature_flag_show_top_content_hero'),
  DATA_LAYER_SESSION_UPDATES_ONLY: flag('session_context_update_only', true),
  FEATURE_FLAG_SHOW_NATIVE_STASHPOT_ROLL_DATA_SCREEN: flag(
    'feature_flag_show_native_stashpot_roll_data_screen',
  ),
  REQUIRE_USER_CONSENT_TO_VIEW_EXPERIMENTS: flag('require_user_consent_to_view_experiments', true),
  FEATURE_FLAG_ENABLE_NATIVE_SEAMLESS_ESIM_INSTALLATION: flag(
    'feature_flag_enable_native_seamless_esim_installation',
  ),
  ENABLE_REFETCH_EXPERIMENTS: flag('enable_refetch_experiments'),
  ENABLE_TRAFFIC_MANAGEMENT_SERVICE_RESTRICTED_MODE: flag(
    'enable_traffic_management_service_restricted_mode',
  ),
  LISTEN_TO_TRAFFIC_MANAGEMENT_SERVICE: flag('listen_to_traffic_management_service'),
  NOTIFY_TMS: flag('notify_tms'),
  FEATURE_FLAG_SHOW_AMP_IN_SALES_CAROUSEL: flag('feature_flag_show_amp_in_sales_carousel'),
  FEATURE_FLAG_CMS_PRODUCT_QUERY_SERIALIZATION: flag(
    'feature_flag_cms_product_query_serialization',
  ),
  FEATURE_FLAG_SHOW_AMP_IN_PORTFOLIO: flag('feature_flag_show_amp_in_portfolio'),
  FEATURE_FLAG_ENABLE_CLICKABLE_PORTFOLIO_ITEMS: flag(
    'feature_flag_enable_clickable_portfolio_items',
  ),
  FEATURE_FLAG_ENABLE_PRODUCT_DESCRIPTION_PAGE_NAVIGATION: flag(
    'feature_flag_enable_product_description_page_navigation',
  ),
  FEATURE_FLAG_ENABLE_EMBRACE_TRACE: flag('feature_flag_enable_embrace_trace'),
  SUGGEST_APP_UPDATE: flag('suggest_app_update'),
  FEATURE_FLAG_ENABLE_RECONTRACTING_COMPONENT: flag('feature_flag_enable_recontracting_component'),
  USE_VIP_VANTOR_DEEP_LINKS: flag('use_vip_vantor_deep_links'),
  FEATURE_FLAG_ALWAYS_ENABLE_WEBVIEW_SESSION_COOKIE: flag(
    'feature_flag_always_enable_webview_session_cookie',
  ),
  FEATURE_FLAG_ALWAYS_ENABLE_SESSION_HEADER: flag('feature_flag_always_enable_session_header'),
  FEATURE_FLAG_VANTOR_PORTFOLIO_SUBCOPY: flag('feature_flag_vantor_portfolio_subcopy'),
  FEATURE_FLAG_ENABLE_SMART_HOME_TAB_BAR: flag('feature_flag_enable_smart_home_tab_bar'),
  FEATURE_FLAG_ENABLE_MY_ORVO_TV_BASKET_HANDOFF: flag(
    'feature_flag_enable_my_orvo_tv_basket_handoff',
  ),
  SHOW_PRODUCT_SETTING_RECOMMENDATION_ROI: flag('show_product_setting_recommendation_roi'),
  FEATURE_FLAG_ENABLE_ROI_ZTR40: flag('feature_flag_enable_roi_ztr40'),
  FEATURE_FLAG_ENABLE_CONTENTSQUARE_SESSION_REPLAY: flag(
    'feature_flag_enable_contentsquare_session_replay',
  ),
  FEATURE_FLAG_WEBVIEW_COOKIE_PROMISE_ALL_SETTLED: flag(
    'feature_flag_webview_cookie_promise_all_settled',
  ),
  FEATURE_FLAG_SHOW_SMART_HOME_ACCOUNT_NUMBER: flag('feature_flag_show_smart_home_account_number'),
  FEATURE_FLAG_AUTO_LOGOUT_ON_REFRESH_TOKEN_ROTATION_FAILURE: flag(
    'feature_flag_auto_logout_on_refresh_token_rotation_failure',
  ),
  FEATURE_FLAG_DISABLE_IN_APP_ESIM_CONFIRMATION_CODE: flag(
    'feature_flag_disable_in_app_esim_confirmation_code',
  ),
  FEATURE_FLAG_ENABLE_AUTOMATIC_UPDATE_PROMPT: flag('feature_flag_enable_automatic_update_prompt'),
  FEATURE_FLAG_CUSTOMER_GUIDANCE_REFETCH_API: flag('feature_flag_customer_guidance_refetch_api'),

  REQUEST_TIMEOUT: amount('axios_timeout', 0),
  CORV_REQUEST_TIMEOUT: amount('axios_corv_timeout', 0),
  CACHE_DEFAULT_CACHE_TIME: amount('cache_default_cache_time', 360000),
  CACHE_DEFAULT_STALE_TIME: amount('cache_default_stale_time', 300000),
  QUERY_RETRIES: amount('react_query_retries', 1),
  CORVANE_MAX_PRIORITISABLE_DEVICES: amount('corvane_max_prioritised_devices', 3),
  CORVANE_MAX_PRIORITISED_DURATION_IN_HOURS: amount('corvane_max_prioritised_duration_in_hours', 8),
  EXPERIMENT_CACHE_TIME_IN_MINUTES: amount('experiment_cache_time_in_minutes', 30),

  OAUTH2_LOGIN_REDIRECT: text('oauth2_login_redirect', 'vedezozaz://oauth2'),
  FORCE_UPGRADE_V3: text('force_upgrade_v3', '9.56.1'),
  MINIMUM_SUPPORTED_VERSION: text('minimum_supported_version'),
  MINIMUM_ACCEPTED_VERSION: text('minimum_accepted_version'),

  ACTIVE_EXPERIMENT_POPULATORS: json('active_experiment_populators', []),
  BROADBAND_PROSPECT_FEATURES: json('broadband_prospect_features', defaultBroadbandProspectConfig),
  BROADBAND_PROSPECT_FEATURES_ROI: json(
    'broadband_prospect_features_roi',
    defaultRoiBroadbandProspectConfig,
  ),
  CONSENT_MANAGEMENT_IDS: json('consent_management_ids', {}),
  DEEPLINK_URL_EXCEPTIONS: json('deeplink_url_exceptions', {}),
  DEEPLINK_REDIRECTS: json('deeplink_redirects', []),
  ALLOWED_SCHEMES: json('allowed_schemes', []),
  ALLOWED_HOSTS: json('allowed_hosts', []),
  DENIED_PATHS: json('denied_paths', []),
  DENIED_ROI_PATHS: json('denied_roi_paths', []),
  DISABLED_EXPERIMENTS: json('disabled_experiments', []),
  GRANULAR_MAINTENANCE_MODE: json('granular_maintenance_mode', defaultGranularMaintenanceConfig),
  HOME_SCREEN_ALERT: json('home_screen_alert', {}),
  MAINTENANCE_MODE_ALERT: json('maintenance_mode_alert', {}),
  HIGH_TRAFFIC_MODE_ALERT: json('high_traffic_content', {}),
  URL_OBFUSCATION_RULES: text('url_obfuscation_rules', serializeRules(defaultURLObfuscationRules)),
  UMLAUT_CONFIG: json('umlaut_config', UmlautConfigDefault),
  WAITING_ROOM: json('waiting_room', defaultWaitingRoomConfig),
  DATA_LAYER_REDACTION_RULES: json('data_layer_redaction_rules', {}),
  ONE_TIME_HIGHLIGHT: json('one_time_highlight', {}),
  PUSH_TO_BROWSER_CONTENT: json('push_to_browser_content', []),
};
