import { createRecordedReplay } from './createRecordedReplay';

// Without the service's own kit, the recorder notes what it would get.
export const sessionReplay = createRecordedReplay();
