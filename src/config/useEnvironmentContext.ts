import { createContext, useContext } from 'react';

type Override = { key: string; value: string };

export type Environment = {
  /** The app is being mounted afresh. */
  isLoading: boolean;
  /** Overwrites build settings until the next restart, and mounts the app afresh. */
  Update(overrides: readonly Override[]): void;
};

export const EnvironmentContext = createContext<Environment>({
  isLoading: false,
  Update: () => console.warn('Missing provider'),
});

export const useEnvironmentContext = () => useContext(EnvironmentContext);
