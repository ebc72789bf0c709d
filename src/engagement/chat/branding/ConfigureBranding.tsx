import { useContentStackPageVariant } from 'content/queries/usePageVariant';
import type { PageVariant } from 'core/content';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { EventError } from 'helpers/events';
import { chat } from 'platform/chat';
import { useEffect, useEffectEvent } from 'react';
import { emitFailure } from '../emitFailure';
import { getIosConfig } from './getIosConfig';

const configure = async (page: PageVariant) => chat.configureiOS(getIosConfig(page));

/** Sets the operator's colours and pictures in the chat on iOS. Renders nothing. */
export function ConfigureBranding() {
  const { emitEvent } = useDataLayer();
  const { data: page } = useContentStackPageVariant('zuviz3.livePerson');
  const report = useEffectEvent(
    emitFailure(emitEvent, EventError.LP_CONFIGURE_BRANDING_ERROR, 'component.configureBranding'),
  );

  useEffect(() => {
    if (page) configure(page).catch((failure) => report(failure));
  }, [page]);

  return null;
}
