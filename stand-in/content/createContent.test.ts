import { createContent } from './createContent';
import { page } from './editor';
import { toDocument } from './toDocument';

const keys = { apiKey: 'stand-in', accessToken: 'stand-in' };
const ask = (
  content: ReturnType<typeof createContent>,
  path: string,
  headers: HeadersInit = keys,
) =>
  content.respond(
    new Request(`http://operator/stand-in/content/v1/core-content-v2/${path}`, { headers }),
  );

test('rejects a request without the right key and token', async () => {
  expect((await ask(createContent(), 'pod', { apiKey: 'stand-in' })).status).toBe(401);
});

test('leaves out withdrawn items everywhere, until the service is reset', async () => {
  const content = createContent();
  content.publish(page('p', { pods: { '.a': {}, '.b': { buttons: { '.x': 'X', '.y': 'Y' } } } }));
  content.withdraw('p.a');
  content.withdraw('p.b.x');
  const included = async () =>
    (await (await ask(content, 'page_variant?query[key]=p&include=pods')).json()).included;

  expect(await included()).toMatchObject([{ attributes: { key: 'p.b', cta: [{ text: 'Y' }] } }]);
  content.clear();
  expect(await included()).toEqual([]);
});

test.each([
  [[], []],
  [['stories'], ['story']],
  [['stories.channel.logo'], ['channel', 'story']],
])('a request that includes %j returns resources of the types %j', (includes, types) => {
  const group = { stories: [{ _type: 'story', channel: { name: 'Orvo One' } }] };
  const { included } = toDocument(
    [group],
    { path: '/group', related: ['stories', 'stories.channel'] },
    includes,
  );
  expect(included.map(({ type }) => type)).toEqual(types);
});
