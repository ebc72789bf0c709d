import { useMediaVariant } from 'content/queries';
import { LoadingSpinner } from 'design/spinners';
import { Text } from 'design/text';
import { UtilityTile } from 'design/tiles';
import { StyleSheet } from 'react-native';
import type { BilledAccount } from './describeBill';
import { type Bill, useBillData } from './useBillData';

const ICON_KEY = 'zuviz3.billIcon';

type Props = Omit<Bill, 'account'> & { account?: BilledAccount };

/** Shows an account's latest bill. Before the first bill, it links to an explanation. */
export const BillTile = ({ account, ...bill }: Props) =>
  account ? <Tile {...bill} account={account} /> : null;

function Tile(bill: Bill) {
  const { body, ...tile } = useBillData(bill);
  const media = useMediaVariant([ICON_KEY]);
  if (media.isLoading) return <LoadingSpinner />;

  const icon = media.data?.find(({ attributes }) => attributes?.key === ICON_KEY);
  return (
    <UtilityTile
      {...tile}
      iconUrl={icon?.attributes?.asset?.url}
      imageStyles={styles.icon}
      testID="bill-snippet-utility-tile"
    >
      {body.map((line) => (
        <Text key={line} type="body2">
          {line}
        </Text>
      ))}
    </UtilityTile>
  );
}

const styles = StyleSheet.create({ icon: { width: '100%', height: 40 } });
