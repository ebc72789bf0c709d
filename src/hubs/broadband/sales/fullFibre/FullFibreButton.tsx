import { broadbandProspect } from 'config/copy/broadband';
import { PodButton } from 'content/buttons';
import { fullWidth } from 'design/buttons';
import { elements } from 'helpers/analyticsKeys';
import { ShopButton } from '../pieces/ShopButton';
import type { Interest } from './useRegisterInterest';

/**
 * Registers the customer's interest if the operator has invited them to. Otherwise opens the
 * availability check.
 */
export function FullFibreButton({ isInvited, isPending, register }: Interest) {
  return isInvited || isPending ? (
    <PodButton
      ctaKey=".registerInterest"
      component="spinner"
      isActive={isPending}
      analyticsElement={elements.registerInterest}
      containerStyle={fullWidth}
      onPress={register}
    />
  ) : (
    <ShopButton
      page={{ title: broadbandProspect.getFullFibre, testID: 'broadband-prospect-get-full-fibre' }}
      analyticsElement={elements.checkFullFibreAvailability}
    />
  );
}
