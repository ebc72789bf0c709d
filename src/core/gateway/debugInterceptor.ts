import { type AxiosInstance, type AxiosResponse, isAxiosError } from 'axios';
import { isInProductionEnvironment } from 'config/settings';
import { getOperationName } from './documents';
import { containsSecrets } from './secretOperations';

function parse(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return '';
  }
}

function prettyLog({ config, status, headers, data }: AxiosResponse, level: 'log' | 'error') {
  const body = String(config.data);
  const address = `${config.baseURL ?? ''}${config.url}`;
  const label = getOperationName(body)?.replace(/\s/, ': ') ?? '';
  const details = containsSecrets(body) ? [] : [parse(body), headers, data];
  console[level]([status, address, label].join(' - '), ...details);
}

/** Logs every response to the console, except in production. */
export function debugInterceptor(client: AxiosInstance) {
  if (isInProductionEnvironment()) return;

  client.interceptors.response.use(
    (response) => {
      prettyLog(response, response.data?.errors ? 'error' : 'log');
      return response;
    },
    (failure) => {
      if (isAxiosError(failure) && failure.response) prettyLog(failure.response, 'error');
      else console.error(`Message: ${failure?.message}`);
      throw failure;
    },
  );
}
