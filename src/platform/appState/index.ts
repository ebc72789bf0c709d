import { AppState } from 'react-native';
import type { AppState as Port } from './port';

export const appState: Port = {
  isActive: () => AppState.currentState === 'active',
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', (state) =>
      listener(
        state === 'active',
        state === 'active' || state === 'background' ? state : 'inactive',
      ),
    );
    return () => subscription.remove();
  },
};
