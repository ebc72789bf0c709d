import { createHash, createHmac } from 'node:crypto';
import { digest } from 'platform/digest';

test.each(['', '12345$20260305$B$comp', 'Café €'])(
  'returns the same hashes as the servers for "%s"',
  async (text) => {
    const keyed = (algorithm: string) => createHmac(algorithm, 'key').update(text).digest('hex');

    expect(await digest.sha256(text)).toBe(createHash('sha256').update(text).digest('hex'));
    expect(await digest.hmacSha256(text, 'key')).toBe(keyed('sha256'));
    expect(await digest.hmacMd5(text, 'key')).toBe(keyed('md5'));
  },
);
