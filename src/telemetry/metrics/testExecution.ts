import { noop } from 'helpers/values';
import { buildSettings } from 'platform/buildSettings';
import { askPerformanceApi, getPerformanceApiUrl } from './performanceApi';

type Answer = {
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

let wasAttempted = false;
let known: TestExecution | undefined;

async function fetchTestExecution(): Promise<TestExecution | undefined> {
  const [url, id] = [getPerformanceApiUrl(), buildSettings.CORRELATION_ID];
  if (!url || !id) return undefined;
  const { data } = await askPerformanceApi<Answer>({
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
  if (!wasAttempted) {
    wasAttempted = true;
    known = (await fetchTestExecution().catch(noop)) ?? undefined;
  }
  return known;
}

export const getTestExecutionInfoSync = () => known;

export const initializeTestExecutionId = () => void getTestExecutionInfo();
