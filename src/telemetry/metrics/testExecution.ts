import { noop } from 'helpers/values';
import { buildSettings } from 'platform/buildSettings';
import { callPerformanceApi, getPerformanceApiUrl } from './performanceApi';

type ExecutionResponse = {
  executionId?: string;
  executionTimestamp?: string;
  testRunId?: string;
  correlationId?: string;
};

/**
 * The run of automated tests that this build is used for, as registered with the performance
 * service.
 */
type TestExecution = {
  executionId: string;
  executionTimestamp?: string;
  buildTestRunId?: string;
  buildCorrelationId?: string;
};

let hasFetched = false;
let testExecution: TestExecution | undefined;

async function fetchTestExecution(): Promise<TestExecution | undefined> {
  const [url, id] = [getPerformanceApiUrl(), buildSettings.CORRELATION_ID];
  if (!url || !id) return undefined;
  const { data } = await callPerformanceApi<ExecutionResponse>({
    url: `${url}/api/v1/test-executions/correlation/${id}`,
  });
  const { executionId, executionTimestamp, testRunId, correlationId } = data;
  if (!executionId) return undefined;
  return {
    executionId,
    executionTimestamp,
    buildTestRunId: testRunId,
    buildCorrelationId: correlationId,
  };
}

/**
 * Returns the run of automated tests. Fetches it only once per app start, even if the request
 * fails.
 */
export async function getTestExecutionInfo() {
  if (!hasFetched) {
    hasFetched = true;
    testExecution = (await fetchTestExecution().catch(noop)) ?? undefined;
  }
  return testExecution;
}

export const getTestExecutionInfoSync = () => testExecution;

export const initializeTestExecutionId = () => void getTestExecutionInfo();
