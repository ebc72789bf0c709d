import { FirebaseConfigValue, KovaRemoteConfig } from 'config/remote';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { UserConsentTypes } from 'helpers/consents';
import { FactList } from '../shared/FactList';
import { yesNo } from '../shared/yesNo';
import { ExperimentPage } from './ExperimentPage';

/** The two consents that experiments require. */
export function ConsentSettings() {
  const { adobeAnalyticsConsent, optimizelyConsent } = useAppSelector(selectUserConsents);
  return (
    <ExperimentPage title="Consent Settings">
      <FactList
        facts={[
          [UserConsentTypes.AdobeAnalytics, yesNo(adobeAnalyticsConsent)],
          [UserConsentTypes.Optimizely, yesNo(optimizelyConsent)],
        ]}
      />
    </ExperimentPage>
  );
}

const steeringSettings = [
  ['FEATURE_FLAG_ENABLE_EXPERIMENTS', yesNo],
  ['REQUIRE_USER_CONSENT_TO_VIEW_EXPERIMENTS', yesNo],
  ['FEATURE_FLAG_ENABLE_EXPERIMENT_POPULATORS', yesNo],
  ['ACTIVE_EXPERIMENT_POPULATORS', String],
  ['DISABLED_EXPERIMENTS', String],
  ['EXPERIMENT_CACHE_TIME_IN_MINUTES', String],
] as const;

export const RemoteConfiguration = () => (
  <ExperimentPage title="Remote Config">
    <FactList
      facts={steeringSettings.map(([name, write]) => [
        FirebaseConfigValue[name],
        write(KovaRemoteConfig[name]),
      ])}
    />
  </ExperimentPage>
);
