import { KovaEnvironmentVariables } from 'config/settings';
import { useAirshipContext } from 'core/push/useAirshipContext';
import { useAppSelector } from 'core/store';
import { describeFailure } from 'helpers/describeFailure';
import { noop } from 'helpers/values';
import { push } from 'platform/push';
import { useEffect, useState } from 'react';

const { getValue } = KovaEnvironmentVariables;

async function fetchVisitorId(trackingId = ''): Promise<string | undefined> {
  const query = new URLSearchParams({
    d_ver: '2',
    d_rtbd: 'json',
    d_orgid: getValue('ADOBE_ORG_ID') ?? '',
    d_cid: trackingId,
  });
  const answer = await fetch(`${getValue('ADOBE_MARKETING_ID_URL')}/id?${query}`);
  return (await answer.json()).d_mid;
}

/**
 * Returns the ids that outside services use for this device and customer. Each is undefined until
 * it has loaded.
 */
export function useIdentifiers() {
  const { getUaUserToken } = useAirshipContext();
  const tokens = useAppSelector(({ auth }) => auth.tokens);
  const trackingId = tokens?.profile?.tracking_id;
  const [channelId, setChannelId] = useState<string>();
  const [uaUserToken, setUaUserToken] = useState<string>();
  const [visitorId, setVisitorId] = useState<string>();

  useEffect(() => {
    push.getChannelId().then(setChannelId, (failure) => {
      console.debug('Failed to get UrbanAirship channel ID:', describeFailure(failure));
    });
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the token is derived from the party id.
  useEffect(() => {
    Promise.resolve(getUaUserToken()).then(setUaUserToken, noop);
  }, [getUaUserToken, tokens]);

  useEffect(() => {
    fetchVisitorId(trackingId).then(setVisitorId, noop);
  }, [trackingId]);

  return { channelId, uaUserToken, visitorId, trackingId };
}
