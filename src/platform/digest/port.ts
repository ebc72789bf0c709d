/** Calculates the digest of a string, in lower-case hexadecimal. */
export type Digest = {
  sha256(text: string): Promise<string>;
  hmacSha256(text: string, key: string): Promise<string>;
  hmacMd5(text: string, key: string): Promise<string>;
};
