import type { Note, Recorder } from './port';

const NOTES_KEPT = 1000;
const notes = new Map<string, Note[]>();

export const recorder: Recorder = {
  note(service, what, details) {
    notes.set(service, [...recorder.read(service), { what, details }].slice(-NOTES_KEPT));
  },
  read: (service, what) => (notes.get(service) ?? []).filter((note) => !what || note.what === what),
  clear: () => notes.clear(),
};
