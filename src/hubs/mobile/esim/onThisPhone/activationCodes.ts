import type { ESimPlan } from '../flow/eSimPlans';

/** Returns the activation code for the installer: the text of the QR code without its scheme. */
export const toActivationCode = (qrCode?: string | null) => qrCode?.replace(/^LPA:/, '') ?? '';

/** Returns what the installer needs. The texts are empty until a new eSIM is ready. */
export const toInstallationCodes = (sim: ESimPlan['availableSim'] | undefined) => ({
  smdpHostAddress: sim?.smdpHostAddress ?? '',
  matchingId: sim?.matchingId ?? '',
  activationCode: toActivationCode(sim?.qrCode),
});

/**
 * True if the profile needs a confirmation code. The last field of the activation code says so
 * (GSMA SGP.22).
 */
export const esimProfileHasConfirmationCode = (activationCode?: string) =>
  activationCode?.split('$').at(-1) === '1';

/** Removes the codes from an error message, because the operating system may quote them. */
export const withoutCodes = (text: string, codes: readonly (string | undefined)[]) =>
  codes.reduce<string>((rest, code) => (code ? rest.replaceAll(code, '…') : rest), text);
