import type { Digest } from './port';

const load = async () => (await import('./algorithms')).algorithms;

export const digest: Digest = {
  sha256: async (text) => (await load()).sha256(text),
  hmacSha256: async (text, key) => (await load()).hmacSha256(text, key),
  hmacMd5: async (text, key) => (await load()).hmacMd5(text, key),
};
