export const capitalizeString = (text?: string | null): string =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';

/** The zeros stand in front of the whole text, a minus sign included. */
export function padLeadingZero(value: string | number, width: number): string;
export function padLeadingZero(
  value: string | number | null | undefined,
  width: number,
): string | undefined;
export function padLeadingZero(value: string | number | null | undefined, width: number) {
  return value?.toString().padStart(width, '0');
}

/** The home Wi-Fi platform sends "Café TV" as "Caf\u00e9 TV". */
export function decodeCorvUnicodeString<T>(text: T): T | string {
  if (typeof text !== 'string') return text;
  try {
    return JSON.parse(`"${text.replaceAll('"', '\\"')}"`);
  } catch {
    return text;
  }
}

export const cmsKeyToTestId = (key: string): string => key.replaceAll('.', '-');

/** "WIRELESS" gives "Wireless". */
export const toTitleCase = (text?: string | null) =>
  text?.replace(/\w\S*/g, (word) => capitalizeString(word.toLowerCase()));

/** Names that differ only in case, or in the blanks around them, are the same name. */
export const toCapsAndTrim = (text: string) => text.toUpperCase().trim();

export const removeNonNumerical = (text: string) => text.replace(/\D/g, '');

/** "007" gives "7", and "0" nothing. */
export const removeLeadingZeros = (text: string) => text.replace(/^0+/, '');

/** For a name that goes into markdown: it is then shown as it is, and can make no link. */
export const escapeMarkdown = (text: string) => text.replace(/[!-/:-@[-`{-~]/g, '\\$&');
