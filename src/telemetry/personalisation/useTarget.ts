import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';

/** A place in the app, and what was chosen for it: a content key, "true", or a list of ids. */
export type TargetLocation = { mbox: string; content?: string };

export type ProfileParameters = Record<string, string>;

/** What the operator chose for this customer. Whatever is read counts as displayed. */
export type Target = {
  /** A fetch is running, or none has been asked for yet. */
  isLoading: boolean;
  isError: boolean;
  getTargetData(names: readonly string[]): TargetLocation[];
  getIndividualTargetData(name: string): TargetLocation | undefined;
  getIndividualTargetContent(name: string): string | undefined;
  /** Fetches all locations, or with false only ends the wait for them. */
  setTargetData(enabled: boolean): Promise<void>;
  /** Fetches these locations again, unnoticed: nobody waits meanwhile, and a failure changes nothing. */
  refreshTargetData(names: readonly string[]): Promise<void>;
  /** Tells the service something to remember of the customer. */
  mutateTargetField(name: string, profileParameters: ProfileParameters): void;
  /**
   * The same, and then fetches this location again, or those named instead. Tells whether the
   * service has taken the attributes, without waiting for that fetch.
   */
  updateTargetData(
    name: string,
    profileParameters: ProfileParameters,
    names?: readonly string[],
  ): Promise<boolean>;
};

export const TargetContext = createContext<Target>({
  isLoading: false,
  isError: false,
  getTargetData: () => [],
  getIndividualTargetData: () => undefined,
  getIndividualTargetContent: () => undefined,
  setTargetData: async () => {},
  refreshTargetData: async () => {},
  mutateTargetField: noop,
  updateTargetData: async () => false,
});

export const useTarget = () => useContext(TargetContext);
