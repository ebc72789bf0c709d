import { Pod } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { ContractStatus, type Filling } from '../contract/ContractStatus';
import { ProductEquipment } from '../equipment/ProductEquipment';
import { usePackagePlaybackContext } from '../PackagePlaybackProvider';
import { ProductHeading } from '../ProductHeading';
import type { BillProps } from '../SeeMyBillButton';
import { SpeedSellingPoints } from '../speeds/SpeedSellingPoints';
import { ExtraInfo } from './ExtraInfo';

export function BroadbandTab(status: BillProps & Filling & { isRoiCustomer: boolean }) {
  const styles = useThemedStyles(createStyles);
  const { userBroadbandAndTalkProducts: products } = usePackagePlaybackContext();

  return (
    <Pod podKey=".broadband" style={styles.tab}>
      <ProductHeading />
      <ContractStatus
        {...status}
        product={products?.activeBroadband}
        hasOrderedLine={!!products?.orderedBroadband}
      >
        {products?.hasBroadbandAddons && <ExtraInfo />}
      </ContractStatus>
      <SpeedSellingPoints />
      <Divider viewStyle={styles.divider} />
      <ProductEquipment />
    </Pod>
  );
}

const createStyles = themed(({ spacing }) => ({
  tab: { marginBottom: spacing.l },
  divider: { marginTop: spacing.l },
}));
