import { type Route, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useEffectEvent } from 'react';
import { ChooseESimToActivate, ChooseSimToConvert } from '../esim/choose/ChooseSim';
import { ConvertToESim } from '../esim/choose/ConvertToESim';
import { ListInstallableESims } from '../esim/choose/ListInstallableESims';
import { useRefetchSims } from '../esim/flow/useRefetchSims';
import { ESimInstallOnOtherDevice } from '../esim/onOtherDevice/ESimInstallOnOtherDevice';
import { ESimManualInstall } from '../esim/onOtherDevice/ESimManualInstall';
import { ESimConfirmationCode } from '../esim/onThisPhone/ESimConfirmationCode';
import { InstallPickedESim } from '../esim/onThisPhone/InstallPickedESim';
import { InstallEsimHelp } from '../esim/seamless/InstallEsimHelp';
import { InstallEsimQRModal } from '../esim/seamless/InstallEsimQRModal';
import { InstallManualEsimModal } from '../esim/seamless/InstallManualEsimModal';

// The screens are small, so they are bundled with the navigator. No step of the flow has to load
// another script.
const routes: Route[] = [
  { name: ScreenNames.ESIM_INSTALL_PICKED_ESIM_SCREEN, component: InstallPickedESim },
  { name: ScreenNames.ESIM_CONFIRMATION_CODE_SCREEN, component: ESimConfirmationCode },
  { name: ScreenNames.ESIM_INSTALL_ON_OTHER_DEVICE_SCREEN, component: ESimInstallOnOtherDevice },
  { name: ScreenNames.ESIM_MANUAL_INSTALL, component: ESimManualInstall },
  { name: ScreenNames.CONVERT_TO_ESIM, component: ConvertToESim },
  { name: ScreenNames.CHOOSE_SIM_TO_CONVERT, component: ChooseSimToConvert },
  { name: ScreenNames.CHOOSE_ESIM_TO_ACTIVATE, component: ChooseESimToActivate },
  { name: ScreenNames.ESIM_LIST_INSTALLABLE_SCREEN, component: ListInstallableESims },
  { name: ScreenNames.SEAMLESS_ACTIVATION_QR, component: InstallEsimQRModal },
  { name: ScreenNames.SEAMLESS_ACTIVATION_MANUAL, component: InstallManualEsimModal },
  { name: ScreenNames.SEAMLESS_ACTIVATION_HELP, component: InstallEsimHelp },
];

/**
 * Screens for installing, activating and converting SIMs, in a modal on top of the tabs. The caller
 * says which screen to open.
 */
export function ESimNavigator() {
  // The customer may have scanned the QR code with another device, so the eSIM may be active now.
  const refetchSims = useEffectEvent(useRefetchSims());
  useEffect(() => () => refetchSims(), []);
  return (
    <RouteStack
      routes={routes}
      initialRouteName={ScreenNames.ESIM_INSTALL_ON_OTHER_DEVICE_SCREEN}
    />
  );
}
