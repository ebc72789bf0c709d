// Sends each request once. A page that was reloaded before it could read the answer asks again, and
// gets the same one. The browser ends an idle worker after half a minute, and its memory with it.
const answers = new Map();

async function send(address, request) {
  const answer = await fetch(address, request);
  return { ok: answer.ok, status: answer.status, body: await answer.json() };
}

async function answer({ address, request }, page) {
  const question = request.body;
  if (!answers.has(question)) answers.set(question, send(address, request));
  const answer = await answers.get(question).catch(() => undefined);
  // What has failed may be tried again.
  if (!answer?.ok) answers.delete(question);
  page.postMessage(answer);
}

addEventListener('message', (event) => {
  // Whoever signs out leaves no token behind.
  if (event.data === 'forget') answers.clear();
  else event.waitUntil(answer(event.data, event.ports[0]));
});
