type Place = { pageVariantKey: string; podKey: string };

/** A pod key that begins with a point belongs to the page that shows it. */
export const getFullPodKey = ({ pageVariantKey, podKey }: Place): string =>
  podKey.startsWith('.') ? pageVariantKey + podKey : podKey;

/** What analytics calls a screen or a piece of content with a dotted name. */
export const extractNameForAnalytics = (name: string): string =>
  name
    .split('.')
    .filter((part) => part !== 'zuviz3' && part !== 'corv')
    .join('-');

/** What analytics calls the screen of a pod: "corv.introPod" becomes "corv-intro-pod". */
export const formatFullPodKeyForAdobeAnalytics = (key: string): string =>
  key
    .replaceAll('.', '-')
    .replace(/([a-z])([A-Z])/g, '$1-$2')
    .toLowerCase();

export const extractSectionNameForAnalytics = (key: string): string =>
  key.slice(key.lastIndexOf('.') + 1);
