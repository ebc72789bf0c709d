type Place = { pageVariantKey: string; podKey: string };

/**
 * Completes a key that begins with a point: it continues the key of the page, pod or section around
 * it.
 */
export const resolveKey = (holderKey: string, key: string): string =>
  key.startsWith('.') ? holderKey + key : key;

export const getFullPodKey = ({ pageVariantKey, podKey }: Place): string =>
  resolveKey(pageVariantKey, podKey);

/** Returns the analytics name of a screen or piece of content with a dotted name. */
export const extractNameForAnalytics = (name: string): string =>
  name
    .split('.')
    .filter((part) => part !== 'zuviz3' && part !== 'corv')
    .join('-');

/** Returns the analytics name of a pod's screen: "corv.introPod" becomes "corv-intro-pod". */
export const formatFullPodKeyForAdobeAnalytics = (key: string): string =>
  key
    .replaceAll('.', '-')
    .replace(/([a-z])([A-Z])/g, '$1-$2')
    .toLowerCase();

export const extractSectionNameForAnalytics = (key: string): string =>
  key.slice(key.lastIndexOf('.') + 1);
