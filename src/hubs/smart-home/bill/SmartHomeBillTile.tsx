import { StylableSection } from 'design/press';
import { LoadingSpinner } from 'design/spinners';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { UtilityTile } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { format } from 'telemetry/analytics/tiles';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import type { SmartHomeProduct } from '../shared/smartHomeSelector';
import { type OnLoad, useReportTiles } from '../shared/tileReports';
import { useRequiredPod } from '../shared/useRequiredPod';
import { Bill } from './Bill';
import { getBillPodKey, transformBillTileSubscription } from './billTileContent';
import { PreActiveBillTile } from './PreActiveBillTile';

type Props = {
  subscriptions: readonly SmartHomeProduct[];
  isLoading: boolean;
  isError: boolean;
  onLoad: OnLoad;
  testID: string;
};

/**
 * Shows the customer's first plan, and opens its bill on the website. Does not load the bill
 * itself.
 */
export function SmartHomeBillTile({
  subscriptions: [plan],
  isLoading,
  isError,
  onLoad,
  testID,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const urlHandler = useKOVAURLHandler();
  const pod = useRequiredPod(getBillPodKey(plan));
  const tile = plan && transformBillTileSubscription(pod, plan, urlHandler);
  const tiles = format.if(tile, sections.viewYourBill, tile?.analyticsElement);
  useReportTiles(isLoading ? undefined : tiles, onLoad);

  if (isLoading) return <LoadingSpinner />;
  if (isError || !tile?.heading || !tile.subtitle) return null;

  const { heading, subtitle, disclaimer, ...press } = tile;
  if (plan?.status === 'PREACTIVE') {
    return <PreActiveBillTile {...{ heading, subtitle }} testID={`preactive-${testID}`} />;
  }
  if (!press.onPress) return null;
  return (
    <StylableSection name={sections.viewYourBill} showGutter>
      <UtilityTile
        {...press}
        title={heading}
        gradientStyle="orvoPrimaryGradient"
        iconComponent={<Bill width={20} height={28} testID={`${testID}-icon`} />}
        iconContainerStyles={styles.icon}
        subtitleStyles={styles.texts}
        testID={testID}
      >
        <Text type="body2" testID={`${testID}-subtitle`}>
          {subtitle}
        </Text>
        {!!disclaimer && (
          <Text type="display7" bold testID={`${testID}-disclaimer`}>
            {disclaimer}
          </Text>
        )}
      </UtilityTile>
    </StylableSection>
  );
}

const createStyles = themed(({ spacing }) => ({
  icon: { width: spacing['2xl'], height: spacing.xl },
  texts: { gap: spacing.s },
}));
