import { createRecordedReplay } from './createRecordedReplay';

// Without the service's kit, the recorder stores what would have been sent.
export const sessionReplay = createRecordedReplay();
