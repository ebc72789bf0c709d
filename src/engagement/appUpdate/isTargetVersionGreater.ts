const readVersion = (text: string) =>
  /^\d+(\.\d+)*$/.test(text) ? text.split('.').map(Number) : undefined;

/** Compares dotted versions part by part. Returns false if either of them is invalid. */
export function isTargetVersionGreater(targetVersion: string, currentVersion: string): boolean {
  const target = readVersion(targetVersion);
  const current = readVersion(currentVersion);
  if (!target || !current) return false;
  const leads = target.map((part, place) => part - (current[place] ?? 0));
  return (leads.find((lead) => lead !== 0) ?? 0) > 0;
}
