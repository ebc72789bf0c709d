import { broadbandPackage } from 'config/copy/broadband';
import { Pod } from 'content/pod';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { usePackagePlaybackContext } from '../PackagePlaybackProvider';
import { broadbandEquipment, formatSections, sortBroadbandEquipment } from './equipmentEntries';
import { HardwareProducts } from './HardwareProducts';

const BroadbandProductPodKey = 'zuviz3.broadband.equipment';

/** Lists the customer's hubs, pods and boosters. */
export function ProductEquipment() {
  const { userBroadbandAndTalkProducts, isUserProductsLoading } = usePackagePlaybackContext();
  if (isUserProductsLoading) return <LoadingSpinner />;

  const entries = sortBroadbandEquipment(broadbandEquipment(userBroadbandAndTalkProducts?.all));
  return (
    <Pod podKey={BroadbandProductPodKey}>
      {({ getSection }) => (
        <HardwareProducts
          heading={broadbandPackage.equipment}
          products={formatSections(entries, getSection)}
        />
      )}
    </Pod>
  );
}
