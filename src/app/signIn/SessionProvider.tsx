import { useQueryClient } from '@tanstack/react-query';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { OAuth2Context } from 'core/session/useOAuth2';
import { createSession } from 'core/signIn/createSession';
import type { SessionTools } from 'core/signIn/tools';
import type { RootState } from 'core/store';
import { useLivePerson } from 'engagement/chat/useLivePerson';
import { resetPushContact } from 'engagement/push/pushCleanUp';
import { useAirshipCleanup } from 'engagement/push/useAirshipCleanup';
import { type PropsWithChildren, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';

type Props = PropsWithChildren<Partial<Pick<SessionTools, 'save'>>>;

/**
 * Creates the customer's session with the services that it needs, and provides it to the children.
 */
export function SessionProvider({ save = async () => {}, children }: Props) {
  const services = {
    dataLayer: useDataLayer(),
    queryClient: useQueryClient(),
    analytics: useAnalytics(),
    resetPushContact,
    cleanUpPush: useAirshipCleanup(),
    logOutOfChat: useLivePerson().logout,
  };
  const store = useStore<RootState>();
  const latest = useRef(services);
  useLayoutEffect(() => {
    latest.current = services;
  });

  const [session] = useState(() =>
    createSession({ store, save, getServices: () => latest.current }),
  );
  return <OAuth2Context value={session}>{children}</OAuth2Context>;
}
