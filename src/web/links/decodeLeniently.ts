/** Links are written by hand: a lone "%" leaves the text as it is. */
export function decodeLeniently(text: string, decode = decodeURIComponent) {
  try {
    return decode(text);
  } catch {
    return text;
  }
}
