import { KovaRemoteConfig } from 'config/remote';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useAppSelector } from 'core/store';
import { useEffect } from 'react';
import { notifyTMS } from './notifyTMS';

export function TMSNotifier() {
  const isAuthenticated = useAppSelector(({ user }) => user.isAuthenticated);
  const dataLayer = useDataLayer();

  useEffect(() => {
    if (isAuthenticated && KovaRemoteConfig.NOTIFY_TMS) notifyTMS(dataLayer);
  }, [isAuthenticated, dataLayer]);

  return null;
}
