import axios, { type AxiosRequestConfig } from 'axios';
import { takeTurns } from 'helpers/takeTurns';
import { buildSettings } from 'platform/buildSettings';

export const NOT_AVAILABLE = 'N/A';

export const isPerformanceApiEnabled = () =>
  buildSettings.PERFORMANCE_API_ENABLED?.toLowerCase() === 'true';

export const getPerformanceApiUrl = () => buildSettings.PERFORMANCE_API_URL ?? '';

export const getPerformanceApiEnv = () => buildSettings.PERFORMANCE_API_ENV ?? 'dev';

const inTurn = takeTurns();

/**
 * Sends one request at a time, so that a slow service does not block the connections that screens
 * need.
 */
export const callPerformanceApi = <Data>(request: AxiosRequestConfig) =>
  inTurn(() => axios.request<Data>({ ...request, timeout: 5000 }));

/** Returns the pull request that this build contains, and the test run that it is used for. */
export const describeBuild = () => ({
  prNumber: buildSettings.PR_NUMBER ?? NOT_AVAILABLE,
  prBranch: buildSettings.PR_BRANCH ?? NOT_AVAILABLE,
  prCommit: buildSettings.PR_COMMIT ?? NOT_AVAILABLE,
  correlationId: buildSettings.CORRELATION_ID ?? NOT_AVAILABLE,
  testRunId: buildSettings.UNIQUE_TEST_ID ?? NOT_AVAILABLE,
});
