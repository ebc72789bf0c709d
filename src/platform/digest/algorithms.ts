import { hmac } from '@noble/hashes/hmac';
import { md5 } from '@noble/hashes/legacy';
import { sha256 } from '@noble/hashes/sha2';
import { bytesToHex } from '@noble/hashes/utils';

// Calculated in JavaScript, because browsers have no native MD5, and phones have no native keyed
// digests.
export const algorithms = {
  sha256: (text: string) => bytesToHex(sha256(text)),
  hmacSha256: (text: string, key: string) => bytesToHex(hmac(sha256, key, text)),
  hmacMd5: (text: string, key: string) => bytesToHex(hmac(md5, key, text)),
};
