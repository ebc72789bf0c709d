import { remoteValues } from 'platform/remoteConfig/memory';
import { firebaseDefaults, KovaRemoteConfig } from './KovaRemoteConfig';

test('every setting has its own key', () => {
  expect(Object.keys(firebaseDefaults)).toHaveLength(Object.keys(KovaRemoteConfig).length);
});

test('a setting without a fetched value returns its default', () => {
  expect(KovaRemoteConfig).toMatchObject({
    OAUTH2_LOGIN_REDIRECT: 'vedezozaz://oauth2',
    FORCE_UPGRADE_V3: '9.56.1',
    SHOW_MAINTENANCE_MODE: false,
    FEATURE_FLAG_ERROR_SCREEN_LOGOUT: true,
    CACHE_DEFAULT_STALE_TIME: 300_000,
    ALLOWED_HOSTS: '[]',
  });
});

test('a value that is empty or has the wrong type does not count', () => {
  Object.assign(remoteValues, {
    oauth2_login_redirect: '',
    show_maintenance_mode: '',
    require_user_consent_to_view_experiments: 'ture',
    corvane_max_prioritised_duration_in_hours: '12 hours',
  });
  expect(KovaRemoteConfig).toMatchObject({
    OAUTH2_LOGIN_REDIRECT: 'vedezozaz://oauth2',
    SHOW_MAINTENANCE_MODE: false,
    REQUIRE_USER_CONSENT_TO_VIEW_EXPERIMENTS: true,
    CORVANE_MAX_PRIORITISED_DURATION_IN_HOURS: 8,
  });
});

test('a setting returns the value of the operator’s key, converted to the right type', () => {
  Object.assign(remoteValues, {
    feature_flag_corvane: 'TRUE ',
    oauth2_login_redirect: ' vedezozaz://other',
    qelm_logging_new_enabled: true,
    high_traffic_content: { heading: 'Busy' },
    corvane_max_prioritised_devices: '5',
  });
  expect(KovaRemoteConfig).toMatchObject({
    FEATURE_FLAG_CORVANE: true,
    OAUTH2_LOGIN_REDIRECT: 'vedezozaz://other',
    QELM_LOGGING_ENABLED: true,
    HIGH_TRAFFIC_MODE_ALERT: '{"heading":"Busy"}',
    CORVANE_MAX_PRIORITISABLE_DEVICES: 5,
  });
});
