/**
 * Returns the text unchanged if it cannot be decoded. Links are written by hand and may contain a
 * lone "%".
 */
export function decodeLeniently(text: string, decode = decodeURIComponent) {
  try {
    return decode(text);
  } catch {
    return text;
  }
}
