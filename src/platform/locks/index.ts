import { createLocks } from './createLocks';

export { LockTaken } from './port';

export const locks = createLocks();
