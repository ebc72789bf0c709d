/** What a JSON text holds, or the fallback when it is no JSON or not of the right form. */
export function readJson<T>(
  text: string,
  isValid: (value: unknown) => value is T,
  fallback: T,
  onFailure?: (failure: unknown) => void,
): T {
  try {
    const value: unknown = JSON.parse(text);
    if (isValid(value)) return value;
    throw new TypeError(`Unexpected form: ${text}`);
  } catch (failure) {
    onFailure?.(failure);
    return fallback;
  }
}
