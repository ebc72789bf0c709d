export const capitalizeString = (text?: string | null): string =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';

/** Pads the value with leading zeros. A minus sign ends up after the zeros. */
export function padLeadingZero(value: string | number, width: number): string;
export function padLeadingZero(
  value: string | number | null | undefined,
  width: number,
): string | undefined;
export function padLeadingZero(value: string | number | null | undefined, width: number) {
  return value?.toString().padStart(width, '0');
}

/**
 * Decodes the escaped characters in names from the home Wi-Fi platform: "Caf\u00e9 TV" becomes
 * "Café TV".
 */
export function decodeCorvUnicodeString<T>(text: T): T | string {
  if (typeof text !== 'string') return text;
  try {
    return JSON.parse(`"${text.replaceAll('"', '\\"')}"`);
  } catch {
    return text;
  }
}

/** @reserved Agreed with the operator, but not used yet. */
export const cmsKeyToTestId = (key: string): string => key.replaceAll('.', '-');

/** "WIRELESS" becomes "Wireless". */
export const toTitleCase = (text?: string | null) =>
  text?.replace(/\w\S*/g, (word) => capitalizeString(word.toLowerCase()));

/** Prepares a name for a comparison that ignores case and surrounding spaces. */
export const toCapsAndTrim = (text: string) => text.toUpperCase().trim();

/**
 * The zeros of other scripts, such as Arabic, Persian, Hindi, Bengali, Punjabi and Gujarati. In
 * Unicode, the digits 1 to 9 follow each zero.
 */
const zeros = [...'٠۰०০੦૦୦௦౦೦൦๐໐༠၀០０'].map((zero) => zero.charCodeAt(0));

/**
 * Keeps only the digits, and writes them as 0 to 9. The number pads of iPhones, and many keyboards on
 * Android, type the digits of the phone's language.
 */
export const removeNonNumerical = (text: string) =>
  text.replace(/\D/g, (character) => {
    const code = character.charCodeAt(0);
    const zero = zeros.find((first) => code >= first && code <= first + 9);
    return zero === undefined ? '' : `${code - zero}`;
  });

/** "007" becomes "7", and "0" becomes an empty string. */
export const removeLeadingZeros = (text: string) => text.replace(/^0+/, '');

/** Makes quotation marks and apostrophes straight, because many phones type curly ones. */
export const straightenQuotes = (text: string) => text.replace(/[‘’]/g, "'").replace(/[“”]/g, '"');

/** Escapes a name for use in markdown, so that it appears unchanged and cannot contain a link. */
export const escapeMarkdown = (text: string) => text.replace(/[!-/:-@[-`{-~]/g, '\\$&');
