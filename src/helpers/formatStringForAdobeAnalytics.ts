const MAX_ADOBE_ANALYTICS_STRING_LENGTH = 255;

/** Converts a visible label to an analytics name: "Try again" becomes "try-again". */
export function formatStringForAdobeAnalytics(
  text: string,
  limit = MAX_ADOBE_ANALYTICS_STRING_LENGTH,
) {
  const name = text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase()
    .trim()
    .replace(/[^\w+\-.:\s]/g, '')
    .replace(/\s+/g, '-')
    .replace(/-+/g, '-');
  return name.length > limit ? `${name.slice(0, limit - 3)}...` : name;
}
