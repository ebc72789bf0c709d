import { PackagePlayback } from 'design/packages';
import { LoadingSpinner } from 'design/spinners';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { SMART_HOME_MANAGEMENT_YOUR_PRODUCTS_POD_KEY } from '../shared/contentKeys';
import type { SmartHomeProduct } from '../shared/smartHomeSelector';
import { nameByHeadings, type OnLoad, useReportTiles } from '../shared/tileReports';
import { useRequiredPod } from '../shared/useRequiredPod';
import { filterAndMapSmartHomeProducts, transformSmartHomeProducts } from './heldDevices';

type Props = {
  smartHomeProducts: readonly SmartHomeProduct[];
  analyticsHeaderSection: string;
  isLoading: boolean;
  isError: boolean;
  onLoad: OnLoad;
};

/**
 * Shows the customer's devices. Their names and pictures come from content. The portfolio is only
 * used for counting them.
 */
export function SmartHomeProducts({
  smartHomeProducts,
  analyticsHeaderSection,
  isLoading,
  isError,
  onLoad,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const pod = useRequiredPod(SMART_HOME_MANAGEMENT_YOUR_PRODUCTS_POD_KEY);
  const content = transformSmartHomeProducts(pod);
  const devices = isError ? [] : filterAndMapSmartHomeProducts(content, smartHomeProducts);
  useReportTiles(isLoading ? undefined : nameByHeadings(sections.yourProducts, devices), onLoad);

  if (isLoading) return <LoadingSpinner />;
  return (
    <PackagePlayback
      packages={devices.map((device) => ({ ...device, testID: device.reference }))}
      sectionTitle={content.sectionTitle}
      sectionShowLink={false}
      analyticsHeaderSection={analyticsHeaderSection}
      analyticsProductSection={sections.smartHomeProducts}
      cardStyle={styles.card}
      imageStyle={styles.image}
      imageContainerStyle={styles.flat}
      testID="smart-home-products"
    />
  );
}

const createStyles = themed(({ spacing }) => ({
  card: { gap: spacing.m, marginHorizontal: spacing.l },
  image: { width: 96, height: 96 },
  flat: { shadowOpacity: 0, elevation: 0 },
}));
