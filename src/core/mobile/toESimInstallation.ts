import { KovaRemoteConfig } from 'config/remote';
import { ScreenNames } from 'helpers/screens';

/** Where to navigate to install a plan's eSIM: this phone is offered only if the operator allows. */
export function toESimInstallation(params: { sid: string; simPosition?: number }) {
  const screen = KovaRemoteConfig.FEATURE_FLAG_ENABLE_NATIVE_SEAMLESS_ESIM_INSTALLATION
    ? ScreenNames.ESIM_INSTALL_PICKED_ESIM_SCREEN
    : ScreenNames.SEAMLESS_ACTIVATION_QR;
  // In a flow that is open already, its pages must not pile up.
  return [ScreenNames.ESIM_MODAL, { screen, params, pop: true }] as const;
}
