import { type Answer, ask } from './ask';
import type { Emit } from './phone';

type Pairs = [string, string][];
type Body = { string?: string };
type Request = { method: string; url: string; headers: Record<string, string>; data: Body };

/** The native module behind `XMLHttpRequest`. Its interface is different on iOS and Android. */
export function createNetworking(os: string, emit: Emit) {
  let count = 0;

  function send(id: number, { url, method, headers, data }: Request) {
    ask(url, { method, headers, body: data.string }).then(
      (answer) => {
        emit('didReceiveNetworkResponse', [id, answer.status, answer.headers, url]);
        emit('didReceiveNetworkData', [id, answer.text]);
        emit('didCompleteNetworkResponse', [id, null, false]);
      },
      (failure) => emit('didCompleteNetworkResponse', [id, failure.message, false]),
    );
  }

  const onIos = (request: Request, tellId: (id: number) => void) => {
    tellId(++count);
    send(count, request);
  };
  const onAndroid = (method: string, url: string, id: number, headers: Pairs, data: Body) =>
    send(id, { method, url, headers: Object.fromEntries(headers), data });

  return { sendRequest: os === 'ios' ? onIos : onAndroid, abortRequest() {} };
}

class NativeResponse {
  answer?: Answer;
  addListener() {}
  get status() {
    return this.answer?.status;
  }
  get _rawHeaders() {
    return Object.entries(this.answer?.headers ?? {});
  }
  async text() {
    return this.answer?.text;
  }
}

class NativeRequest {
  constructor(private readonly response: NativeResponse) {}
  async start(url: string, init: { method: string; headers: Pairs }, body: Uint8Array | null) {
    const headers = Object.fromEntries(init.headers);
    this.response.answer = await ask(url, { ...init, headers, body: body ?? undefined });
  }
  cancel() {}
}

/** The native module behind `fetch`. */
export const ExpoFetchModule = { NativeRequest, NativeResponse };
