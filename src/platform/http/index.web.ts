import axios from 'axios';
import type { CreateHttpClient } from './port';

/**
 * Browsers keep the cookie headers from scripts. Servers that want to serve the app in a browser
 * repeat them under these names.
 */
const COOKIE = 'x-cookie';
const SET_COOKIE = 'x-set-cookie';

export const createHttpClient: CreateHttpClient = (settings) => {
  const client = axios.create(settings);

  client.interceptors.request.use((request) => {
    const cookie = request.headers.get('Cookie');
    if (cookie) request.headers.set(COOKIE, cookie).delete('Cookie');
    return request;
  });
  client.interceptors.response.use((answer) => {
    const cookie = answer.headers[SET_COOKIE];
    if (cookie) answer.headers['set-cookie'] = cookie;
    return answer;
  });

  return client;
};
