import { selectCorvPodSerialNumbers } from 'core/customer/selectors';
import { useUserProductsQuery } from 'core/operations/userProducts.generated';
import { ScreenNames } from 'helpers/screens';

/**
 * Returns the serial numbers of the Wi-Fi pods that the customer has ordered, and the screen for
 * registering one. If there are no serial numbers, the customer types one on that screen.
 */
export function usePodSerialNumbers() {
  const { data = [] } = useUserProductsQuery({}, { select: selectCorvPodSerialNumbers });
  const serialNumbers = data.flatMap((serialNumber) => serialNumber || []);
  return {
    serialNumbers,
    registrationScreen:
      serialNumbers.length > 0
        ? ScreenNames.CORV_SELECT_POD_SERIAL_MODAL
        : ScreenNames.CORV_REGISTER_POD_SERIAL_MODAL,
  };
}
