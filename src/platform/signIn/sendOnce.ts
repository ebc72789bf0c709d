import { type Answer, type Send, send } from './createSignIn';

/** Returns undefined if the browser does not allow service workers. */
async function startWorker() {
  try {
    const { active, installing } = await navigator.serviceWorker.register('/send-once.js');
    return active ?? installing;
  } catch {
    return undefined;
  }
}

const starting = startWorker();

/** A reload cancels the requests of a page, but not those of a service worker. */
export const sendOnce: Send = async <Body>(
  address: string,
  { signal, ...request }: RequestInit,
) => {
  const worker = await starting;
  if (!worker) return send<Body>(address, { ...request, signal });

  const { port1, port2 } = new MessageChannel();
  return new Promise<Answer<Body>>((resolve, reject) => {
    port1.onmessage = ({ data }) => {
      port1.close();
      if (data) resolve(data);
      else reject(new Error('No answer'));
    };
    worker.postMessage({ address, request }, [port2]);
  });
};

export const forgetAnswers = async () => (await starting)?.postMessage('forget');
