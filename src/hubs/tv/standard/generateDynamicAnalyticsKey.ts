/**
 * Adds the hero's heading to its key, because editors publish different heroes under the same key.
 */
export function generateDynamicAnalyticsKey(key: string, label = 'Untitled') {
  const words = label.replace(/[^a-z\d\s]+/gi, '').replace(/\s+/g, '-');
  return `${key}:${words.toLowerCase()}`;
}
