import { useCapabilityVariant } from 'content/queries/useCapabilityVariant';
import type { ContentResponse } from 'core/content';
import { type DataLayer, useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { EventError } from 'helpers/events';
import { isRecord } from 'helpers/values';
import { useMemo } from 'react';

type Context = { scid: string; emitEvent: DataLayer['emitEvent']; navLocation: string };

export const getPincMessageForScid =
  ({ scid, emitEvent, navLocation }: Context) =>
  (response?: ContentResponse) => {
    try {
      const detail = response?.included?.find(({ attributes }) => {
        if (!attributes) throw new Error('A detail has no attributes');
        return attributes.key === scid;
      });
      const common = detail?.attributes?.common;
      const text = isRecord(common) && common.body_text;
      return typeof text === 'string' ? text : undefined;
    } catch (error) {
      const message = `error transforming capability variant data to Pinc Messaging for SCID ${scid}, error: ${error}`;
      emitEvent(EventError.APP_ERROR, navLocation, { message });
    }
  };

/** Returns the legally required notice of price increases, if the product has one. */
export function usePincMessaging({ id = 'pinc-messaging', scid }: { id?: string; scid: string }) {
  const { emitEvent } = useDataLayer();
  const navLocation = useLocationName('usePincMessaging');
  const select = useMemo(
    () => getPincMessageForScid({ scid, emitEvent, navLocation }),
    [scid, emitEvent, navLocation],
  );
  const { data, isError, isLoading } = useCapabilityVariant({ id, options: { select } });
  return { data, isError, isLoading };
}
