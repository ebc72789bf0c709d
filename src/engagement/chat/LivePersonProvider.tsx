import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useAppSelector } from 'core/store';
import { loadLater } from 'design/navigation/loadLater';
import { EventError } from 'helpers/events';
import { device } from 'platform/device';
import { type PropsWithChildren, useEffect, useEffectEvent, useMemo } from 'react';
import { chatCleanUp } from './chatCleanUp';
import { EventHandler } from './EventHandler';
import { type Emit, emitFailure } from './emitFailure';
import { useInitLivePerson } from './useInitLivePerson';
import { LivePersonContext } from './useLivePerson';

const ConfigureBranding = loadLater(
  () => import('./branding/ConfigureBranding'),
  () => null,
).show('ConfigureBranding');

const emitLogoutFailure = (emit: Emit) =>
  emitFailure(emit, EventError.LP_LOGOUT_ERROR, 'component.livePersonProvider');

/** Runs the chat service, even while nobody is signed in. The app does not wait for the service. */
export function LivePersonProvider({ children }: PropsWithChildren) {
  const { emitEvent } = useDataLayer();
  const initialized = useInitLivePerson();
  const token = useAppSelector(({ auth }) => auth.oAuth2Tokens?.accessToken || auth.tokens?.oauth);
  const idToken = useAppSelector(({ auth }) => auth.oAuth2Tokens?.idToken);

  const value = useMemo(
    () => ({
      initialized,
      logout: () => void chatCleanUp.run().catch(emitLogoutFailure(emitEvent)),
    }),
    [initialized, emitEvent],
  );

  const finishLastSignOut = useEffectEvent(() =>
    chatCleanUp.settle().catch(emitLogoutFailure(emitEvent)),
  );
  useEffect(() => void finishLastSignOut(), []);

  return (
    <LivePersonContext value={value}>
      {initialized && device.os === 'ios' && <ConfigureBranding />}
      {initialized && token ? <EventHandler oauthToken={{ token, idToken }} /> : null}
      {children}
    </LivePersonContext>
  );
}
