import { withOrigin } from './port';

test('the stand-in gets its origin, and a key that begins like a path stays as it is', () => {
  const settings = { TMS_API_URL: '/stand-in/traffic', UA_HASH_KEY: '/x8Kq+=' };

  expect(withOrigin(settings, 'http://localhost:4000')).toEqual({
    TMS_API_URL: 'http://localhost:4000/stand-in/traffic',
    UA_HASH_KEY: '/x8Kq+=',
  });
});
