type Line = { topics: string[]; write(text: string): void };

/** The one event stream through which services push to a device: `GET events?topic=…&topic=…`. */
export function createEvents() {
  const lines = new Set<Line>();
  /** Events without a subscriber. They are sent when a device next connects. */
  let waiting: { topic: string; event: unknown }[] = [];

  function send(topic: string, event: unknown) {
    const listening = [...lines].filter(({ topics }) => topics.includes(topic));
    if (listening.length === 0) waiting.push({ topic, event });
    for (const line of listening) line.write(`data: ${JSON.stringify({ topic, event })}\n\n`);
  }

  function respond({ url, signal }: Request) {
    const topics = new URL(url).searchParams.getAll('topic');
    const line: Line = { topics, write() {} };
    const hangUp = () => void lines.delete(line);
    signal.addEventListener('abort', hangUp);

    const body = new ReadableStream({
      start(stream) {
        line.write = (text) => stream.enqueue(new TextEncoder().encode(text));
        line.write(': open\n\n');
        lines.add(line);
        for (const { topic, event } of waiting.splice(0)) send(topic, event);
      },
      cancel: hangUp,
    });
    return new Response(body, {
      headers: { 'content-type': 'text/event-stream', 'cache-control': 'no-store' },
    });
  }

  return {
    respond,
    send,
    clear() {
      waiting = [];
    },
  };
}

export type Events = ReturnType<typeof createEvents>;
