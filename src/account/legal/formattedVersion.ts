export const Versioning = { Major: 1, Minor: 2, Patch: 3, Build: 4 } as const;

/** Shortens a dotted version. Up to `Patch`, "9.14.2.77" becomes "9.14.2". */
export const formattedVersion = (
  version: string,
  lastPart: (typeof Versioning)[keyof typeof Versioning],
) => version.split('.').slice(0, lastPart).join('.');
