/**
 * The settings of this build and environment. Developers can change them while the app runs, so
 * read each one when it is needed.
 */
export type BuildSettings = Record<string, string | undefined>;

/**
 * Completes addresses that are only a path: the stand-in runs on the machine that serves the app.
 * Some values that are not addresses also begin with "/".
 */
export function withOrigin(settings: BuildSettings = {}, origin: string): BuildSettings {
  return Object.fromEntries(
    Object.entries(settings).map(([name, text]) => [
      name,
      text?.startsWith('/stand-in/') ? origin + text : text,
    ]),
  );
}
