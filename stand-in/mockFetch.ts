import axios from 'axios';
import type { StandIn } from './createStandIn';

/**
 * Replaces `fetch` with the stand-in, so that tests need no network. Returns a list to which the
 * path of every request is added.
 */
export function mockFetch({ respond }: StandIn): string[] {
  const asked: string[] = [];
  axios.defaults.adapter = 'fetch';
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    asked.push(new URL(request.url).pathname);
    const { signal } = request;
    return new Promise((resolve, reject) => {
      signal.addEventListener('abort', () => reject(signal.reason));
      respond(request).then(resolve, reject);
    });
  };
  return asked;
}
