import axios from 'axios';
import type { Logger } from 'core/logger/useLogger';
import { convertErrorToString } from 'helpers/describeFailure';
import { EventAction } from 'helpers/events';
import { isDefined } from 'helpers/values';
import type { Consumer, DataLayerEvent, Fields } from '../dataLayer/consumer';
import { extractQueryName } from './extractQueryName';
import {
  callPerformanceApi,
  describeBuild,
  getPerformanceApiEnv,
  getPerformanceApiUrl,
} from './performanceApi';
import { getTestExecutionInfoSync, initializeTestExecutionId } from './testExecution';

const isNetworkMetaData = (fields: Fields = {}) =>
  ['url', 'method', 'duration', 'error', 'timestamp'].every((name) => name in fields);

const getSize = (payload: unknown) => (isDefined(payload) ? JSON.stringify(payload).length : null);

/**
 * Posts a record of each gateway request to the performance service. The record contains the
 * operation's name and the size of the bodies, but not their content.
 */
export function createNetworkMetricsConsumer(logger: Logger): Consumer {
  const endpoint = `${getPerformanceApiUrl()}/api/v1/network`;
  const environment = getPerformanceApiEnv();
  const build = describeBuild();
  let screenName = 'Onboarding';
  initializeTestExecutionId();

  function describeRequest({ location, sessionContext, metaData: request = {} }: DataLayerEvent) {
    const execution = getTestExecutionInfoSync();
    return {
      screenName,
      queryName: extractQueryName(String(request.url), request.requestPayload),
      requestMethod: request.method,
      url: request.url,
      duration: request.duration,
      statusCode: request.status ?? null,
      errorFlag: request.error,
      errorMessage: request.errorMessage ?? null,
      sessionId: sessionContext.sessionId,
      dataLayerSessionId: sessionContext.dataLayerSessionId,
      correlationId: build.correlationId,
      testRunId: build.testRunId,
      testExecutionId: execution?.executionId ?? null,
      testExecutionTimestamp: execution?.executionTimestamp ?? null,
      environment,
      device: sessionContext.device,
      os: sessionContext.os,
      osVersion: sessionContext.platformVersion,
      appVersion: sessionContext.appVersion,
      // Serialised as ISO 8601 text, or as null if the timestamp was redacted.
      requestTimestamp: new Date(Number(request.timestamp)),
      location,
      prNumber: build.prNumber,
      prBranch: build.prBranch,
      prCommit: build.prCommit,
      additionalMetrics: {
        requestSize: getSize(request.requestPayload),
        responseSize: getSize(request.responsePayload),
        ttfb: request.ttfb,
        cacheHit: request.cacheHit,
      },
    };
  }

  function sendNetworkMetricsToDatabase(record: ReturnType<typeof describeRequest>) {
    const { queryName, url, duration, screenName } = record;
    callPerformanceApi({ method: 'POST', url: endpoint, data: record }).catch((failure) => {
      const error = convertErrorToString(failure);
      logger.error({
        message: axios.isAxiosError(failure) ? error : 'Failed to send network metrics to database',
        key: EventAction.NETWORK_REQUEST,
        custom: { error, queryName, url, duration, screenName },
      });
    });
  }

  return {
    handleEvent(event) {
      if (event.action === EventAction.NETWORK_METRICS_NAVIGATE) screenName = event.location;
      if (event.action === EventAction.NETWORK_REQUEST && isNetworkMetaData(event.metaData)) {
        sendNetworkMetricsToDatabase(describeRequest(event));
      }
    },
  };
}
