import { KovaRemoteConfig } from 'config/remote';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { buildSettings } from 'platform/buildSettings';
import { sessionReplay } from 'platform/sessionReplay';
import { WebFrame } from 'platform/webFrame';
import type { WebFrameProps } from 'platform/webFrame/port';
import { useState } from 'react';
import { sessionReplayScript } from './bridge/scripts';

/** Adds a frame's pages to the session recording, if the customer has agreed to one. */
export function RecordedFrame({ isPrivate, ...frame }: WebFrameProps & { isPrivate?: boolean }) {
  const { contentsquareConsent } = useAppSelector(selectUserConsents);
  const sessionReplayOn =
    KovaRemoteConfig.FEATURE_FLAG_CONTENTSQUARE_WEBVIEW_TRACKING &&
    contentsquareConsent &&
    !isPrivate;
  // Adding or removing the wrapper would remount the page, so a new consent applies from the next
  // frame on.
  const [isWrapped] = useState(sessionReplayOn);
  if (!isWrapped) return <WebFrame {...frame} />;

  const { SESSION_REPLAY_TAG_ORIGIN: tagOrigin, SESSION_REPLAY_TAG_ID: tagId } = buildSettings;
  return (
    <WebFrame
      {...frame}
      Wrapper={sessionReplay.WebViewWrapper}
      scriptAfterEachPage={
        sessionReplayOn && tagOrigin && tagId ? sessionReplayScript(tagOrigin, tagId) : undefined
      }
    />
  );
}
