/** Over plain HTTP, browsers offer random values, but no `randomUUID`. */
function createFromRandomValues() {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  // Mark the UUID as random: version 4, variant 1.
  bytes.set([((bytes[6] ?? 0) & 0x0f) | 0x40], 6);
  bytes.set([((bytes[8] ?? 0) & 0x3f) | 0x80], 8);
  const digits = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

export const createUuid = (): string => crypto.randomUUID?.() ?? createFromRandomValues();
