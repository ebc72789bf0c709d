import type { Fields } from './consumer';
import { redact } from './redact';
import { convertStringJSONtoRedactionRules } from './redactionRules';

test.each<[string, string, object]>([
  ['the default', '{}', {}],
  ['invalid JSON', '{', {}],
  ['a value that is not an object', '["device"]', {}],
  ['names that are not strings', '{"sessionContext":["device",7]}', { sessionContext: ['device'] }],
  [
    'invalid rules',
    '{"metaData":{"a":"all","b":false,"c":["^4",4]},"action":[]}',
    { metaData: { b: false, c: [/^4/] } },
  ],
  ['an invalid pattern', '{"action":{"app.event":["("]}}', { action: { 'app.event': true } }],
])('reads redaction rules from %s', (_, text, rules) => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(convertStringJSONtoRedactionRules(text)).toStrictEqual(rules);
});

test.each<[string, string, { sessionContext?: Fields; metaData?: Fields }]>([
  ['nothing without rules', '{}', {}],
  [
    'a field of the session context',
    '{"sessionContext":["device","absent"]}',
    { sessionContext: { device: 'REDACTED', os: 'ios' } },
  ],
  [
    'a field of the metadata',
    '{"metaData":{"name":true,"amount":false}}',
    { metaData: { name: 'REDACTED', amount: 42 } },
  ],
  [
    'values that match a pattern',
    '{"metaData":{"name":["^B"],"amount":["^4"]}}',
    { metaData: { name: 'Ann', amount: 'REDACTED' } },
  ],
  [
    'all metadata of an action',
    '{"action":{"app.event":true}}',
    { metaData: { name: 'REDACTED', amount: 'REDACTED' } },
  ],
  ['nothing if the rule is for another action', '{"action":{"app.error":true}}', {}],
])('in an event, redacts %s', (_, rules, hidden) => {
  const event = {
    action: 'app.event',
    location: 'home',
    timestamp: 7,
    sessionContext: { device: 'iPhone', os: 'ios' },
    metaData: { name: 'Ann', amount: 42 },
  };
  const handleEvent = jest.fn();
  redact({ handleEvent }, convertStringJSONtoRedactionRules(rules)).handleEvent?.(event);
  expect(handleEvent).toHaveBeenCalledWith({ ...event, ...hidden });
});

test('hides a field of the session context in all operations', () => {
  const handler = jest.fn();
  const consumer = redact(
    {
      initialiseConsumer: handler,
      handleSessionContextUpdate: handler,
      terminateConsumer: handler,
    },
    { sessionContext: ['tracking'] },
  );
  const context = { tracking: '4711' };
  const report = { action: 'app.data.session.update', location: 'home' };
  consumer.initialiseConsumer?.(context);
  consumer.handleSessionContextUpdate?.({ ...report, newState: context, sessionContext: context });
  consumer.terminateConsumer?.(context);
  expect(handler).toHaveBeenCalledTimes(3);
  expect(JSON.stringify(handler.mock.calls)).not.toContain('4711');
});
