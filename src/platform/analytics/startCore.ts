import { MobileCore } from '@adobe/react-native-aepcore';
import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { buildSettings } from 'platform/buildSettings';

// The kits for analytics and personalisation share one core. Both import this file, and the first
// import starts the core.
MobileCore.initializeWithAppId(buildSettings.ADOBE_APP_ID ?? '').catch((failure) =>
  logError('The analytics kit did not start', describeFailure(failure)),
);
