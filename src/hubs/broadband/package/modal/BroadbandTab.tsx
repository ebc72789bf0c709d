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
  const { broadband: line, orderedBroadband } = products ?? {};
  // The contract of an ordered line starts once the line is active, and replaces the current contract.
  // Do not ask the customer to renew before that, or after they have given notice.
  const isRenewable = line?.isActive && !orderedBroadband;

  return (
    <Pod podKey=".broadband" style={styles.tab}>
      <ProductHeading />
      <ContractStatus {...status} product={isRenewable ? line : undefined}>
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
