import { noop } from 'helpers/values';
import { buildSettings } from 'platform/buildSettings';
import { callPerformanceApi, getPerformanceApiUrl } from './performanceApi';

type ExecutionResponse = {
  executionId?: string;
  executionTimestamp?: string;
  testRunId?: string;
  correlationId?: string;
};

/** The run of automated tests that this build serves, as the performance service knows it. */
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

/** The service is asked once in a run, whatever it answers. */
export async function getTestExecutionInfo() {
  if (!hasFetched) {
    hasFetched = true;
    testExecution = (await fetchTestExecution().catch(noop)) ?? undefined;
  }
  return testExecution;
}

export const getTestExecutionInfoSync = () => testExecution;

export const initializeTestExecutionId = () => void getTestExecutionInfo();
