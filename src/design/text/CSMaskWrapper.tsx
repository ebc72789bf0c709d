import { KovaRemoteConfig } from 'config/remote';
import { sessionReplay } from 'platform/sessionReplay';
import type { PropsWithChildren } from 'react';

/** Hides personal content in session recordings. */
export function CSMaskWrapper({ isPII, children }: PropsWithChildren<{ isPII: boolean }>) {
  const isMasked = isPII && KovaRemoteConfig.FEATURE_FLAG_ENABLE_CONTENTSQUARE_SESSION_REPLAY;
  return isMasked ? <sessionReplay.Mask>{children}</sessionReplay.Mask> : children;
}
