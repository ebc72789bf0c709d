import { type Route, RouteStack, withOptions } from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { useEffect } from 'react';
import { PodIntroScreen } from '../activation/pods/intro/PodIntroScreen';
import { PodRenameScreen } from '../activation/pods/naming/PodRenameScreen';
import { PodSuccessScreen } from '../activation/pods/naming/PodSuccessScreen';
import { FindingPodScreen } from '../activation/pods/search/FindingPodScreen';
import { NoRegisteredPodsScreen } from '../activation/pods/search/NoRegisteredPodsScreen';
import { PodConnectedScreen } from '../activation/pods/search/PodConnectedScreen';
import { PodNotConnected } from '../activation/pods/search/PodNotConnected';
import { PodRegistered } from '../activation/pods/serial/PodRegistered';
import { RegisterPodSerial } from '../activation/pods/serial/RegisterPodSerial';
import { SelectPodSerial } from '../activation/pods/serial/SelectPodSerial';
import { useRaiseToasts } from '../activation/pods/useRaiseToasts';
import { CorvaneProvider } from '../network/provider';

// The screens are small and open in quick succession, so they all load with the flow.
const screens: Route[] = [
  { name: ScreenNames.CORV_POD_INTRO_MODAL, component: PodIntroScreen },
  { name: ScreenNames.CORV_FINDING_POD_MODAL, component: FindingPodScreen },
  { name: ScreenNames.CORV_SELECT_POD_SERIAL_MODAL, component: SelectPodSerial },
  { name: ScreenNames.CORV_REGISTER_POD_SERIAL_MODAL, component: RegisterPodSerial },
  { name: ScreenNames.CORV_POD_REGISTERED, component: PodRegistered },
  { name: ScreenNames.CORV_NO_REGISTERED_PODS_MODAL, component: NoRegisteredPodsScreen },
  { name: ScreenNames.CORV_POD_SUCCESS_MODAL, component: PodSuccessScreen },
  { name: ScreenNames.CORV_POD_RENAME_MODAL, component: PodRenameScreen },
  { name: ScreenNames.CORV_POD_NOT_CONNECTED_MODAL, component: PodNotConnected },
  { name: ScreenNames.CORV_POD_CONNECTED_MODAL, component: PodConnectedScreen },
];

const routes = withOptions({ ...slideFromRight, presentation: 'modal' }, screens);

/** Guides the customer through the set-up of a Wi-Fi pod until the pod is online and named. */
export function CorvPodNavigator() {
  const raiseToasts = useRaiseToasts();
  useEffect(raiseToasts, [raiseToasts]);

  return (
    <CorvaneProvider>
      <RouteStack routes={routes} />
    </CorvaneProvider>
  );
}
