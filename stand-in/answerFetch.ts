import axios from 'axios';
import type { StandIn } from './createStandIn';

/** Answers whatever the app asks in a test, without a network. Returns the paths asked so far. */
export function answerFetch({ answer }: StandIn): string[] {
  const asked: string[] = [];
  axios.defaults.adapter = 'fetch';
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    asked.push(new URL(request.url).pathname);
    const { signal } = request;
    return new Promise((resolve, reject) => {
      signal.addEventListener('abort', () => reject(signal.reason));
      answer(request).then(resolve, reject);
    });
  };
  return asked;
}
