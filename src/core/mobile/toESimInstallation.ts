import { KovaRemoteConfig } from 'config/remote';
import { ScreenNames } from 'helpers/screens';

/**
 * Returns the arguments for `navigate` that open the installation of an eSIM. Installing it on this
 * phone is only offered if a remote setting allows it.
 */
export function toESimInstallation(params: { sid: string; simPosition?: number }) {
  const screen = KovaRemoteConfig.FEATURE_FLAG_ENABLE_NATIVE_SEAMLESS_ESIM_INSTALLATION
    ? ScreenNames.ESIM_INSTALL_PICKED_ESIM_SCREEN
    : ScreenNames.SEAMLESS_ACTIVATION_QR;
  // Go back to the screen if it is already in the stack, instead of opening it twice.
  return [ScreenNames.ESIM_MODAL, { screen, params, pop: true }] as const;
}
