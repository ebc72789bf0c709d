import { eSim } from 'config/copy/eSim';

export const getESimModalTitle = (friendlyName?: string | null) =>
  friendlyName ? eSim.installNamedESim(friendlyName) : eSim.installYourESim;
