import { createAnalyticsRecorder } from './createAnalyticsRecorder';

export const analytics = createAnalyticsRecorder('4711');
