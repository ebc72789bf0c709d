import { json } from '../http';

type SentSpan = {
  traceId: string;
  spanId: string;
  parentSpanId?: string;
  name: string;
  attributes: { key: string; value: object }[];
};
type Batch = { resourceSpans: { scopeSpans: { spans: SentSpan[] }[] }[] };

const unpack = ({ attributes, ...span }: SentSpan) => ({
  ...span,
  attributes: Object.fromEntries(
    attributes.map(({ key, value }) => [key, Object.values(value)[0]]),
  ),
});

/** Receives spans in the JSON format of OpenTelemetry, and lists them with plain attributes. */
export function createTraces() {
  let spans: SentSpan[] = [];
  return {
    list: () => spans.map(unpack),
    clear: () => {
      spans = [];
    },
    respond: async (request: Request) => {
      const { resourceSpans }: Batch = await request.json();
      const scopes = resourceSpans.flatMap(({ scopeSpans }) => scopeSpans);
      spans.push(...scopes.flatMap((scope) => scope.spans));
      return json({});
    },
  };
}
