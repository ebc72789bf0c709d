import { json } from '../http';
import { createCollector } from './collector';

/**
 * Stores load times and network records. Returns a test run for every correlation id that is
 * requested.
 */
export function createPerformance() {
  const loadTimes = createCollector();
  const requests = createCollector();
  const executionTimestamp = new Date().toISOString();

  return {
    list: () => ({ loadTimes: loadTimes.list(), requests: requests.list() }),
    clear() {
      loadTimes.clear();
      requests.clear();
    },
    respond(request: Request) {
      const path = new URL(request.url).pathname.replace(/^.*?\/api\/v1\//, '');
      if (path === 'performance') return loadTimes.respond(request);
      if (path === 'network') return requests.respond(request);

      const correlationId = path.match(/^test-executions\/correlation\/(.+)/)?.[1];
      if (!correlationId) return json({ message: `No service at ${path}` }, 404);
      return json({
        executionId: `execution-${correlationId}`,
        executionTimestamp,
        testRunId: `run-${correlationId}`,
        correlationId,
      });
    },
  };
}
