import { sessionReplay } from 'platform/sessionReplay';
import type { PropsWithChildren } from 'react';

/**
 * Hides personal content in session recordings. No remote setting decides this: recordings that
 * have started go on after the operator switches session replay off.
 */
export const CSMaskWrapper = ({ isPII, children }: PropsWithChildren<{ isPII: boolean }>) =>
  isPII ? <sessionReplay.Mask>{children}</sessionReplay.Mask> : children;
