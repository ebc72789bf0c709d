// Sends each request only once. If a page is reloaded before it can read the response, it repeats
// the request and gets the same response. The browser stops an idle worker after about 30 seconds,
// which also clears its memory.
const answers = new Map();

async function send(address, request) {
  const answer = await fetch(address, request);
  return { ok: answer.ok, status: answer.status, body: await answer.json() };
}

async function answer({ address, request }, page) {
  const question = request.body;
  if (!answers.has(question)) answers.set(question, send(address, request));
  const answer = await answers.get(question).catch(() => undefined);
  // Failed requests can be repeated.
  if (!answer?.ok) answers.delete(question);
  page.postMessage(answer);
}

addEventListener('message', (event) => {
  // Keep no tokens after a sign-out.
  if (event.data === 'forget') answers.clear();
  else event.waitUntil(answer(event.data, event.ports[0]));
});
