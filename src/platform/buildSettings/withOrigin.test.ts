import { withOrigin } from './port';

test('adds the origin to paths of the stand-in, but not to a key that starts with a slash', () => {
  const settings = { TMS_API_URL: '/stand-in/traffic', UA_HASH_KEY: '/x8Kq+=' };

  expect(withOrigin(settings, 'http://localhost:4000')).toEqual({
    TMS_API_URL: 'http://localhost:4000/stand-in/traffic',
    UA_HASH_KEY: '/x8Kq+=',
  });
});
