import { runInNewContext } from 'node:vm';
import { consentCheckScript, pageReadyScript } from './scripts';

function openPage(globals: object = {}) {
  const posted: { tag: string; context?: object }[] = [];
  const window = {
    ReactNativeWebView: { postMessage: (text: string) => posted.push(JSON.parse(text)) },
    postMessage: jest.fn(),
    ...globals,
  };
  const page = {
    window,
    document: { readyState: 'complete' },
    setTimeout: (run: () => void) => run(),
  };
  return { posted, window, run: (script: string) => runInNewContext(script, page) };
}

test('subscribes only once to a document that finishes loading twice', () => {
  const PubSub = { subscribe: jest.fn(), publish: jest.fn() };
  const { run, posted, window } = openPage({ PubSub });
  run(pageReadyScript(false));
  run(pageReadyScript(false));

  expect(PubSub.subscribe.mock.calls).toEqual([['vedezozaz', expect.anything()]]);
  expect(PubSub.publish).toHaveBeenCalledWith('dotcom', { tag: 'orvo.hook.web.page.is.ready' });
  expect(window.postMessage).toHaveBeenCalledWith({ isGeoCookieProvided: false });
  PubSub.subscribe.mock.calls[0][1]('vedezozaz', { tag: 'hello' });
  expect(posted.at(-1)).toEqual({ tag: 'hello' });
});

test('reports a page without "PubSub" as loaded', () => {
  const { run, posted } = openPage();
  run(pageReadyScript(true));
  expect(posted).toEqual([{ tag: 'orvo.web.page.is.loaded' }]);
});

test.each([
  [
    'responds immediately',
    (_: string, __: number, answer: (data: object) => void) => answer({}),
    'true',
  ],
  ['responds later', () => {}, 'undefined'],
  ['has no consent service', undefined, 'false'],
])('reports that a page %s, with any characters in its address', (_, __tcfapi, success) => {
  const url = `https://site/?a='"\\\`);throw 1;//`;
  const { run, posted } = openPage({ __tcfapi });
  run(consentCheckScript(url));
  expect(posted[0]).toEqual({ tag: 'orvo.hook.web.page.consent.check', context: { success, url } });
});
