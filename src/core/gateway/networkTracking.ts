import type { AxiosRequestConfig, InternalAxiosRequestConfig } from 'axios';
import { isInProductionEnvironment } from 'config/settings';
import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { convertErrorToString } from 'helpers/describeFailure';
import { EventAction } from 'helpers/events';
import { buildSettings } from 'platform/buildSettings';
import { containsSecrets } from './secretOperations';

declare module 'axios' {
  interface AxiosRequestConfig {
    metadata?: { startTime: number; firstByteTime?: number };
  }
}

/** True if every gateway request is reported to the data layer, which helps developers to debug. */
export const isNetworkTrackingEnabledInDev = () =>
  !isInProductionEnvironment() && buildSettings.NETWORK_TRACKING_ENABLED?.toLowerCase() === 'true';

export function startTiming(request: InternalAxiosRequestConfig) {
  const metadata: AxiosRequestConfig['metadata'] = { startTime: Date.now() };
  request.metadata = metadata;
  request.onDownloadProgress = () => {
    metadata.firstByteTime ??= Date.now();
  };
  return request;
}

type Details = {
  status?: number;
  error: boolean;
  errorMessage?: string;
  responsePayload: unknown;
  cacheHit: boolean;
};

export function emitNetworkTrackingEvent(
  request: AxiosRequestConfig | undefined,
  emitEvent: DataLayer['emitEvent'],
  details: Details,
) {
  if (!request) return;
  const { url = '', method, data, metadata } = request;
  const now = Date.now();
  const { startTime, firstByteTime } = metadata ?? {};
  const isSecret = containsSecrets(String(data));
  const payload = {
    ...details,
    url,
    method: method?.toUpperCase() ?? 'UNKNOWN',
    duration: startTime && now - startTime,
    ttfb: startTime && firstByteTime && firstByteTime - startTime,
    timestamp: now,
    requestPayload: isSecret ? undefined : data,
    responsePayload: isSecret ? undefined : details.responsePayload,
  };
  try {
    emitEvent(EventAction.NETWORK_REQUEST, 'vantor-network-interceptor', payload);
  } catch (failure) {
    const tracking = details.error ? 'Network error tracking' : 'Network tracking';
    console.warn(`${tracking} failed: `, convertErrorToString(failure));
  }
}
