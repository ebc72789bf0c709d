/**
 * The texts fixed for one build and environment, by name. Developers may overwrite them
 * while the app runs, so read them at the moment they are needed.
 */
export type BuildSettings = Record<string, string | undefined>;

/** The stand-in lies on the machine that serves the app. A key may begin with "/" too. */
export function withOrigin(settings: BuildSettings = {}, origin: string): BuildSettings {
  return Object.fromEntries(
    Object.entries(settings).map(([name, text]) => [
      name,
      text?.startsWith('/stand-in/') ? origin + text : text,
    ]),
  );
}
