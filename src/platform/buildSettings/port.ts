/**
 * The settings of this build and environment. Developers can change them while the app runs, so
 * read each one when it is needed.
 */
export type BuildSettings = Record<string, string | undefined>;

/**
 * Adds the origin to settings that are only a path on the stand-in, because the stand-in runs on
 * the machine that serves the app. Checks for the whole prefix, because keys can also begin with
 * "/".
 */
export function withOrigin(settings: BuildSettings = {}, origin: string): BuildSettings {
  return Object.fromEntries(
    Object.entries(settings).map(([name, text]) => [
      name,
      text?.startsWith('/stand-in/') ? origin + text : text,
    ]),
  );
}
