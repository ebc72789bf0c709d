import { createUuid } from 'helpers/createUuid';
import { createAnalyticsRecorder } from './createAnalyticsRecorder';

// Without the service's kit, each run counts as a new visitor.
export const analytics = createAnalyticsRecorder(createUuid());
