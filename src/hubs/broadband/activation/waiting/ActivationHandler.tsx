import { useQueryClient } from '@tanstack/react-query';
import { useHasElapsed } from 'core/loading/useHasElapsed';
import { ModalWithHeader } from 'design/frames';
import { useRedirect } from 'design/navigation/useRedirect';
import { LOADING_TIMEOUT } from 'helpers/timeLimits';
import { type ComponentType, useState } from 'react';
import { followBooking } from 'webPages/webView/purchases/followBooking';
import { useCorvNavigation } from '../../network/opening';
import { ActivatedScreen } from '../activated/ActivatedScreen';
import { RdkHubActivatedScreen } from '../activated/RdkHubActivatedScreen';
import { useNewHub } from '../useNewHub';
import { ActivatingScreen } from './ActivatingScreen';
import { ActivationHelpScreen } from './ActivationHelpScreen';
import { type ActivationStage, decideActivationStage } from './decideActivationStage';
import { FirmwareUpdateHelpScreen } from './FirmwareUpdateHelpScreen';
import { useActivationClock } from './useActivationClock';
import { useReportPluggedIn } from './useReportPluggedIn';

const screens: Record<ActivationStage, ComponentType> = {
  activating: ActivatingScreen,
  activated: ActivatedScreen,
  replaced: RdkHubActivatedScreen,
  neverSeen: ActivationHelpScreen,
  oldFirmware: FirmwareUpdateHelpScreen,
};

/** The route at the end of every guide. Renders the screen for the activation's current stage. */
export function ActivationHandler() {
  const corvane = useActivationClock();
  const { products, isLoading } = useNewHub();
  const { close } = useCorvNavigation();
  const queryClient = useQueryClient();
  useReportPluggedIn(corvane.isHubReady);
  // With the home Wi-Fi switched off, the app cannot wait for the hub. Like an order, the hub is known
  // to the gateway within minutes, and until then Home asks the customer to plug it in.
  const isAtEnd = !corvane.isCorvaneEnabled;
  useRedirect(() => {
    followBooking(queryClient);
    close();
  }, isAtEnd);
  // The app sends no requests in the background. If the wait has ended there, the hub may be online by
  // now, so allow some seconds for a response before offering help.
  const isOver = corvane.hasActivationTimedOut;
  const [wasOver] = useState(isOver);
  const hasWaited = useHasElapsed(LOADING_TIMEOUT, isOver);
  if (isLoading || isAtEnd)
    return <ModalWithHeader isLoading isFirstScreen testID="loading-layout" />;

  const isReplacement = products?.isExistingRDKCustomer ?? false;
  const hasActivationTimedOut = isOver && (wasOver || hasWaited);
  const now = { ...corvane, isReplacement, hasActivationTimedOut };
  const Screen = screens[decideActivationStage(now)];
  return <Screen />;
}
