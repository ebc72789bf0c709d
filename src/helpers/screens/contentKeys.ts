type Place = { pageVariantKey: string; podKey: string };

/** A pod key that begins with a point belongs to the page that shows it. */
export const getFullPodKey = ({ pageVariantKey, podKey }: Place): string =>
  podKey.startsWith('.') ? pageVariantKey + podKey : podKey;

export const extractSectionNameForAnalytics = (key: string): string =>
  key.slice(key.lastIndexOf('.') + 1);
