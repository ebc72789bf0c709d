import type { AppState, AppStateName } from './port';

const listeners = new Set<(isActive: boolean, state: AppStateName) => void>();
let isActive = true;

export const appState: AppState = {
  isActive: () => isActive,
  subscribe(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

export function changeAppState(
  toActive: boolean,
  state: AppStateName = toActive ? 'active' : 'background',
) {
  isActive = toActive;
  for (const listener of listeners) listener(toActive, state);
}
