import type { AppState } from './port';

const listeners = new Set<(isActive: boolean) => void>();
let isActive = true;

export const appState: AppState = {
  isActive: () => isActive,
  subscribe(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

export function changeAppState(toActive: boolean) {
  isActive = toActive;
  for (const listener of listeners) listener(toActive);
}
