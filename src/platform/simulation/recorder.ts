import { buildSettings } from 'platform/buildSettings';

/** One call to an outside service. */
export type Note = { what: string; details?: unknown };

/** Stores what a build without the vendors' kits would have sent to the outside services. */
export type Recorder = {
  note(service: string, what: string, details?: unknown): void;
  /**
   * Returns what the service would have received, oldest first. With `what`, returns only that
   * kind.
   */
  read(service: string, what?: string): Note[];
  clear(): void;
};

const NOTES_KEPT = 1000;
const isProduction = buildSettings.KOVA_BUILD_ENV === 'production';
const notes = new Map<string, Note[]>();

/** In production, the recorder stores nothing. */
export const recorder: Recorder = {
  note(service, what, details) {
    if (isProduction) return;
    notes.set(service, [...recorder.read(service), { what, details }].slice(-NOTES_KEPT));
  },
  read: (service, what) => (notes.get(service) ?? []).filter((note) => !what || note.what === what),
  clear: () => notes.clear(),
};

// Developers can read the records in the console with `recorder.read('analytics')`.
if (buildSettings.FEATURE_DEBUG_ENABLED === 'true' && !isProduction) {
  Object.assign(globalThis, { recorder });
}
