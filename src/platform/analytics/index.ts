import { createUuid } from 'helpers/createUuid';
import { createAnalyticsRecorder } from './createAnalyticsRecorder';

// Until the service's own kit is installed, each run counts as a visitor of its own.
export const analytics = createAnalyticsRecorder(createUuid());
