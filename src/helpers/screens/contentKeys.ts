type Place = { pageVariantKey: string; podKey: string };

/** A key that begins with a point belongs to the page, pod or section that holds it. */
export const resolveKey = (holderKey: string, key: string): string =>
  key.startsWith('.') ? holderKey + key : key;

export const getFullPodKey = ({ pageVariantKey, podKey }: Place): string =>
  resolveKey(pageVariantKey, podKey);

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
