import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useOAuth2 } from 'core/session/useOAuth2';
import { type PropsWithChildren, useEffect } from 'react';
import { keepTokensFresh } from './keepTokensFresh';

export function OAuth2Monitor({ children }: PropsWithChildren) {
  const { refreshIfCloseToExpiry } = useOAuth2();
  const { emitEvent } = useDataLayer();

  useEffect(
    () => keepTokensFresh({ refreshIfCloseToExpiry, emitEvent }),
    [refreshIfCloseToExpiry, emitEvent],
  );

  return children;
}
