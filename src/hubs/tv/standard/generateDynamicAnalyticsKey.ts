/** Tells apart the heroes that editors publish, one after another, under the same key. */
export function generateDynamicAnalyticsKey(key: string, label = 'Untitled') {
  const words = label.replace(/[^a-z\d\s]+/gi, '').replace(/\s+/g, '-');
  return `${key}:${words.toLowerCase()}`;
}
