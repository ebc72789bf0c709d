import { createEmitter } from 'helpers/createEmitter';
import { noop } from 'helpers/values';
import { buildSettings } from 'platform/buildSettings';
import { network } from 'platform/network';

/*
 * Events that the simulated services send to this device. Browsers limit the connections of a page,
 * so all topics share one, which is open only while there are listeners.
 */

const RETRY_TIME = 3000;

const events = createEmitter<Record<string, unknown>>();
const returns = createEmitter<{ return: undefined }>();
const topics: string[] = [];
let connection: AbortController | undefined;
let retry: ReturnType<typeof setTimeout> | undefined;
/** True if the connection was lost, so that events may be missing. */
let wasCut = false;

async function read(signal: AbortSignal) {
  const query = new URLSearchParams([...new Set(topics)].map((topic) => ['topic', topic]));
  const { body } = await fetch(`${buildSettings.EVENT_STREAM_URL}?${query}`, { signal });
  if (wasCut) returns.emit('return', undefined);
  wasCut = false;
  const reader = body?.getReader();
  const decoder = new TextDecoder();
  let unfinished = '';
  while (reader) {
    const { value } = await reader.read();
    if (!value) return;
    const lines = (unfinished + decoder.decode(value, { stream: true })).split('\n');
    unfinished = lines.pop() ?? '';
    for (const line of lines.filter((text) => text.startsWith('data: '))) {
      const { topic, event } = JSON.parse(line.slice('data: '.length));
      events.emit(topic, event);
    }
  }
}

async function connect() {
  clearTimeout(retry);
  connection?.abort();
  if (topics.length === 0) return;
  connection = new AbortController();
  const { signal } = connection;
  await read(signal).catch(noop);
  if (signal.aborted) return;
  wasCut = true;
  retry = setTimeout(connect, RETRY_TIME);
}

// Reconnect when the network returns, because a lost connection can look open for minutes.
network.subscribe(({ isConnected }) => {
  if (isConnected === false) wasCut = true;
  else if (wasCut) connect();
});

/**
 * Calls `catchUp` when the connection is back after an interruption. Returns a function that
 * unsubscribes the listener.
 */
export function listenTo<Event>(
  topic: string,
  listener: (event: Event) => void,
  catchUp: () => void = noop,
) {
  const stops = [
    events.subscribe(topic, (event) => listener(event as Event)),
    returns.subscribe('return', catchUp),
  ];
  topics.push(topic);
  connect();
  return () => {
    for (const stop of stops) stop();
    topics.splice(topics.indexOf(topic), 1);
    connect();
  };
}
