import { useUserProductsStatusQuery } from 'core/operations/userProductsStatus.generated';
import { selectProductsCollection } from 'core/products';
import { LoadingLayout } from 'design/status';
import type { ComponentType } from 'react';
import { ActivatedScreen } from '../activated/ActivatedScreen';
import { RdkHubActivatedScreen } from '../activated/RdkHubActivatedScreen';
import { ActivatingScreen } from './ActivatingScreen';
import { ActivationHelpScreen } from './ActivationHelpScreen';
import { type ActivationStage, decideActivationStage } from './decideActivationStage';
import { FirmwareUpdateHelpScreen } from './FirmwareUpdateHelpScreen';
import { useActivationClock } from './useActivationClock';

const screens: Record<ActivationStage, ComponentType> = {
  activating: ActivatingScreen,
  activated: ActivatedScreen,
  replaced: RdkHubActivatedScreen,
  neverSeen: ActivationHelpScreen,
  oldFirmware: FirmwareUpdateHelpScreen,
};

/** Where every guide ends: one route, whose screen follows the hub. */
export function ActivationHandler() {
  const corvane = useActivationClock();
  const products = useUserProductsStatusQuery({}, { select: selectProductsCollection });
  if (products.isLoading) return <LoadingLayout testID="loading-layout" />;

  const isReplacement = products.data?.isExistingRDKCustomer ?? false;
  const Screen = screens[decideActivationStage({ ...corvane, isReplacement })];
  return <Screen />;
}
