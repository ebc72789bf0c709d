import axios, { AxiosError } from 'axios';
import type { CreateHttpClient } from './port';

// Workaround: on Android, React Native reports a timeout as a network error with this text. Remove
// once https://github.com/react/react-native/issues/55081 is fixed.
const ANDROID_TIMEOUT = 'timeout';

function markTimeout(failure: AxiosError) {
  if (
    failure.code === AxiosError.ERR_NETWORK &&
    failure.request?.responseText === ANDROID_TIMEOUT
  ) {
    failure.code = AxiosError.ECONNABORTED;
    failure.message = `timeout of ${failure.config?.timeout}ms exceeded`;
  }
  return Promise.reject(failure);
}

export const createHttpClient: CreateHttpClient = (settings) => {
  const client = axios.create(settings);
  client.interceptors.response.use(undefined, markTimeout);
  return client;
};
