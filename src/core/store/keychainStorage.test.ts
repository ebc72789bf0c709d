import { postEntries } from 'core/logger/postEntries';
import { encrypted } from 'platform/encryptedStorage/memory';
import { keychain } from 'platform/keychain';
import { secrets } from 'platform/keychain/memory';
import { createKeychainStorage } from './keychainStorage';

jest.mock('core/logger/postEntries', () => ({ postEntries: jest.fn() }));

const serialise = (slice: Record<string, unknown>) =>
  JSON.stringify(
    Object.fromEntries(
      Object.entries(slice).map(([field, value]) => [field, JSON.stringify(value)]),
    ),
  );

const signedIn = serialise({
  tokens: { oauth: 'legacy-secret', profile: { tracking_id: 'T1' } },
  oAuth2Tokens: { accessToken: 'access-secret', refreshToken: 'refresh-secret' },
  gsmSessionId: 'S1',
  revocationFailedOAuth2Tokens: ['old-secret'],
});

const storage = createKeychainStorage();

/** Reads the slice and returns the migration report that was sent. */
async function readAndReport() {
  jest.mocked(postEntries).mockClear();
  const text = await storage.getItem('auth');
  await new Promise(setImmediate);
  return { text, report: JSON.parse(jest.mocked(postEntries).mock.lastCall?.join() ?? '') };
}

beforeEach(() => {
  secrets.clear();
  encrypted.clear();
});

test('migrates the tokens from their old storage, and reports none of them', async () => {
  encrypted.set('auth', signedIn);

  const first = await readAndReport();
  expect(first.text).toBe(signedIn);
  expect(secrets.get('keychain:auth')).toBe(signedIn);
  expect(first.report).toMatchObject({
    key: 'app.generic.log',
    message: 'Keychain migration completed successfully',
    custom: {
      customerTrackingId: 'T1',
      sessionId: 'S1',
      legacyTokenPresent: true,
      oAuth2TokensPresent: true,
    },
  });
  expect(JSON.stringify(first.report)).not.toContain('secret');

  const second = await readAndReport();
  expect(second.report.message).toBe(
    'Keychain migration skipped - token already exists in Keychain',
  );
});

test.each([
  ['nothing is stored', undefined, undefined],
  [
    'the customer has signed out',
    serialise({ tokens: null, oAuth2Tokens: null }),
    {
      customerTrackingId: '',
      sessionId: '',
      legacyTokenPresent: false,
      oAuth2TokensPresent: false,
    },
  ],
  ['the stored text is damaged', '{"tokens":"{\\"oauth\\":secret', {}],
])('reports when %s', async (_, text, presence) => {
  if (text) secrets.set('keychain:auth', text);

  const { report } = await readAndReport();

  const { adobeExperienceCloudId, os, appVersion, ...reported } = report.custom;
  expect(reported).toEqual(presence ?? {});
});

test('keeps the state that was saved last', async () => {
  const { write } = keychain;
  jest.spyOn(keychain, 'write').mockImplementationOnce(async (...secret) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    return write(...secret);
  });

  await Promise.all([storage.setItem('auth', '{"n":"1"}'), storage.setItem('auth', '{"n":"2"}')]);

  expect(secrets.get('keychain:auth')).toBe('{"n":"2"}');
});

test('keeps the stored value if the new one is not JSON', async () => {
  await storage.setItem('auth', signedIn);
  await expect(storage.setItem('auth', '{')).rejects.toThrow();
  expect(secrets.get('keychain:auth')).toBe(signedIn);
});
