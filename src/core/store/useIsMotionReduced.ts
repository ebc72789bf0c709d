import { useAppSelector } from '.';

/** True if the customer has asked their device for less movement. */
export const useIsMotionReduced = () =>
  useAppSelector(({ appStatus }) => appStatus.isReduceMotionsEnabled);
