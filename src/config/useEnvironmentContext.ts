import { createContext, useContext } from 'react';

type Override = { key: string; value: string };

export type Environment = {
  /** True while the app is remounting. */
  isLoading: boolean;
  /** Overrides build settings until the next restart, and remounts the app. */
  Update(overrides: readonly Override[]): void;
};

export const EnvironmentContext = createContext<Environment>({
  isLoading: false,
  Update: () => console.warn('Missing provider'),
});

export const useEnvironmentContext = () => useContext(EnvironmentContext);
