import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';

/**
 * A location in the app, and the content that was chosen for it: a content key, "true" or a list of
 * ids.
 */
export type TargetLocation = { mbox: string; content?: string };

export type ProfileParameters = Record<string, string>;

/**
 * The content that the personalisation service chose for the customer. Reading a location also
 * reports it as displayed.
 */
export type Target = {
  /** True until the first response. Later, the last content stays while it is refetched. */
  isLoading: boolean;
  /** True if the first request has failed. */
  isError: boolean;
  getTargetData(names: readonly string[]): TargetLocation[];
  getIndividualTargetData(name: string): TargetLocation | undefined;
  getIndividualTargetContent(name: string): string | undefined;
  /**
   * Starts to fetch all locations, and refetches them whenever they are stale. If `enabled` is
   * false, it only sets `isLoading` to false.
   */
  setTargetData(enabled: boolean): void;
  /** Refetches these locations. */
  refreshTargetData(names: readonly string[]): Promise<void>;
  /** Sends attributes of the customer to the personalisation service. */
  mutateTargetField(name: string, profileParameters: ProfileParameters): void;
  /**
   * Sends attributes like `mutateTargetField`, and refetches this location, or `names` if given.
   * Returns whether the service accepted the attributes, without waiting for the refetch.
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
  setTargetData: noop,
  refreshTargetData: async () => {},
  mutateTargetField: noop,
  updateTargetData: async () => false,
});

export const useTarget = () => useContext(TargetContext);
