import { createAnalyticsRecorder } from './simulated';

export const analytics = createAnalyticsRecorder('4711');
