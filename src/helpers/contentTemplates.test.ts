import { processTemplate, replaceVariables } from './contentTemplates';

const pod = {
  heading: 'Your plan',
  cta: [{ key: 'buy', url: 'https://shop', text: 'Buy' }],
  media: [{ key: 'box', asset: { url: 'box.png' } }, { key: 'none' }],
  section: [
    { key: 'a', heading: 'First', body_text: '{{_heading}} for %%name%%' },
    { key: 'b', body_text: '[{{_heading}}] {{cta:more}}', cta: [{ key: 'more', url: '/more' }] },
  ],
};

test.each([
  [
    '{{ctatext:buy}}: {{cta:buy}}, %%cta:buy%%, {{cta:buy}}',
    'Buy: https://shop, https://shop, {{cta:buy}}',
  ],
  ['{{media:box}} [%%media:none%%]', 'box.png []'],
  ['%%_heading%% for {{name}}, {{name}}', 'Your plan for Sam $& Jo, {{name}}'],
  ['%%section:*%%', 'First for Sam $& Jo\n[] /more'],
  ['{{section:b}}', '[] /more'],
  ['nothing to fill', 'nothing to fill'],
  [undefined, ''],
])('fills the template "%s"', (template, expected) => {
  expect(processTemplate(template, pod, { name: 'Sam $& Jo' })).toBe(expected);
});

test('fills the texts of a record in a copy', () => {
  const record = { title: '%%name%%, %%name%%', hint: '%%_heading%%', count: 3 };
  expect(replaceVariables(record, { name: 'Sam' })).toEqual({ ...record, title: 'Sam, Sam' });
  expect(record.title).toBe('%%name%%, %%name%%');
});
