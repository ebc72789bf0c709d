/** "manualRetry" becomes "manual-retry", and "SSIDName" becomes "ssid-name". */
export const toKebabCase = (text: string) =>
  text
    .trim()
    .replace(/\s+/g, '-')
    .replace(/[A-Z]+(?![a-z])|[A-Z]/g, (capitals, at) => (at ? '-' : '') + capitals.toLowerCase())
    .replace(/-{2,}/g, '-');
