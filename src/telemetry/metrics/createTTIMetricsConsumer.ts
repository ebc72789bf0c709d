import type { Logger } from 'core/logger/useLogger';
import { convertErrorToString } from 'helpers/describeFailure';
import { EventAction } from 'helpers/events';
import type { Consumer, DataLayerEvent } from '../dataLayer/consumer';
import {
  callPerformanceApi,
  describeBuild,
  getPerformanceApiEnv,
  getPerformanceApiUrl,
  isPerformanceApiEnabled,
  NOT_AVAILABLE,
} from './performanceApi';

/** Posts the result of each time-to-interactive timer to the performance service. */
export function createTTIMetricsConsumer(logger: Logger): Consumer {
  const url = `${getPerformanceApiUrl()}/api/v1/performance`;
  const environment = getPerformanceApiEnv();

  async function sendTtiToPostgres({ location, metaData, sessionContext }: DataLayerEvent) {
    const build = describeBuild();
    const { status } = await callPerformanceApi({
      url,
      method: 'POST',
      validateStatus: null,
      data: {
        os: sessionContext.os,
        device: sessionContext.device,
        appVersion: sessionContext.appVersion,
        osVersion: sessionContext.platformVersion,
        tti: metaData?.duration,
        componentName: location,
        sessionId: sessionContext.sessionId,
        correlationId: metaData?.correlationId ?? NOT_AVAILABLE,
        datalayerSessionID: sessionContext.dataLayerSessionId,
        environment,
        prNumber: build.prNumber,
        prCommitSHA: build.prCommit,
        branchName: build.prBranch,
      },
    });
    if (status >= 300) throw new Error(`Failed to send log to PostgreSQL: ${status}`);
  }

  return {
    handleEvent(event) {
      const { action, metaData = {} } = event;
      if (action !== EventAction.LOAD || !('duration' in metaData)) return;
      if (!isPerformanceApiEnabled()) return;
      sendTtiToPostgres(event).catch((failure) =>
        logger.error({
          message: 'Failed to send TTI log to PostgreSQL',
          key: EventAction.LOAD,
          custom: { error: convertErrorToString(failure) },
        }),
      );
    },
  };
}
