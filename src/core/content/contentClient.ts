import axios, { type AxiosInstance } from 'axios';
import { KovaEnvironmentVariables } from 'config/settings';
import { debugInterceptor } from 'core/gateway/debugInterceptor';
import { type TraceUtilities, traceRequest } from 'core/gateway/traceRequest';
import { buildSettings } from 'platform/buildSettings';
import { type QueryParams, toQueryString } from './toQueryString';

type Request = {
  params?: QueryParams;
  paramsSerializer?: (params: QueryParams) => string;
  /** The name of the request's tracing span. Requests without a name are not traced. */
  traceName?: string;
  traceUtilities?: TraceUtilities;
};

const { getValue } = KovaEnvironmentVariables;

/** Milliseconds. Without a timeout, a screen would load forever if the service does not respond. */
const TIMEOUT = 30_000;

let client: AxiosInstance | undefined;

function createClient() {
  const created = axios.create({ responseType: 'text', timeout: TIMEOUT });
  if (buildSettings.DEBUG_INTERCEPTOR_ENABLED) debugInterceptor(created);
  return created;
}

/** The HTTP client for the content service. Screens use `useContentQuery` instead. */
export const contentClient = {
  /** Returns the response body as text, for `transformContent` or `parseContent` to parse. */
  async get(path: string, request: Request = {}): Promise<string> {
    const { params, paramsSerializer = toQueryString, traceName, traceUtilities } = request;
    client ??= createClient();
    const trace = traceName ? await traceRequest('Content', traceName, traceUtilities) : undefined;
    try {
      const { data } = await client.get<string>(path, {
        baseURL: getValue('ORVO_CONTENT_API_URL'),
        headers: {
          apiKey: getValue('ORVO_CONTENT_API_KEY'),
          accessToken: getValue('ORVO_CONTENT_API_TOKEN'),
          traceparent: trace?.traceparent,
        },
        params,
        paramsSerializer: { serialize: paramsSerializer },
      });
      return data;
    } finally {
      trace?.end();
    }
  },
};
