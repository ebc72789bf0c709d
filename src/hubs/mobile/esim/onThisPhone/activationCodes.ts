/** What the installer is given: the text of the QR code without its scheme. */
export const toActivationCode = (qrCode?: string | null) => qrCode?.replace(/^LPA:/, '') ?? '';

/** The last of its fields says whether the profile asks for a confirmation code (GSMA SGP.22). */
export const esimProfileHasConfirmationCode = (activationCode?: string) =>
  activationCode?.split('$').at(-1) === '1';

/** A system may quote what it was given when it complains. */
export const withoutCodes = (text: string, codes: readonly (string | undefined)[]) =>
  codes.reduce<string>((rest, code) => (code ? rest.replaceAll(code, '…') : rest), text);
