import axios from 'axios';
import type { CreateHttpClient } from './port';

/**
 * Browsers hide the cookie headers from scripts. A server that supports the app in a browser copies
 * them to these headers.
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
