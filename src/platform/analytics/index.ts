import { createUuid } from 'helpers/createUuid';
import { createAnalyticsRecorder } from './createAnalyticsRecorder';

// Without the service's own kit, each run counts as a visitor of its own.
export const analytics = createAnalyticsRecorder(createUuid());
