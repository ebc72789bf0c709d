type Place = { pageVariantKey: string; podKey: string };

/**
 * Returns the full content key. A key that begins with a dot is relative to the content page, pod
 * or section that contains it.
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

/**
 * Returns the analytics name of a content pod's screen: "corv.introPod" becomes "corv-intro-pod".
 */
export const formatFullPodKeyForAdobeAnalytics = (key: string): string =>
  key
    .replaceAll('.', '-')
    .replace(/([a-z])([A-Z])/g, '$1-$2')
    .toLowerCase();

/** @reserved Agreed with the operator, but not used yet. */
export const extractSectionNameForAnalytics = (key: string): string =>
  key.slice(key.lastIndexOf('.') + 1);
