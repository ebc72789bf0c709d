import { KovaRemoteConfig } from 'config/remote';
import { SectionImage } from 'content/media';
import { CmsPageVariant } from 'content/page';
import { Pod, PodSection } from 'content/pod';
import { Card } from 'design/cards';
import { DismissButton } from 'design/dismissal';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import type { CustomerGuidanceProps } from '../tiles';
import {
  createContentIdToAdobeTargetProfileParameterMap,
  getCustomerGuidanceTileConfig,
} from './tileContent';

type Props = CustomerGuidanceProps & {
  accessibilityLabel?: string;
  setShouldRefreshOnFocus?: (shouldRefresh: boolean) => void;
  testID?: string;
};

/**
 * Actions that open a page where the customer can resolve the update. The updates are refetched
 * when the customer returns from that page.
 */
const resolvingActions = [
  'unread_messages_action',
  'cancelled_mandate_action',
  'debt_payment_failure_zelt_action',
];

/** Shows one update, with the picture and the colour of its category. */
export function CustomerGuidanceTile({
  heading,
  description,
  category = '',
  ctaContent,
  isDismissible = true,
  analyticsElement,
  accessibilityLabel,
  accessibilityHint,
  setShouldRefreshOnFocus,
  testID = 'customer-guidance-tile',
}: Props) {
  const styles = useThemedStyles(createStyles);
  const handleURL = useKOVAURLHandler();

  function open() {
    if (!ctaContent) return;
    const mayRefresh = KovaRemoteConfig.FEATURE_FLAG_CUSTOMER_GUIDANCE_REFETCH_API;
    if (mayRefresh && resolvingActions.includes(ctaContent.id)) setShouldRefreshOnFocus?.(true);
    handleURL({ ...ctaContent, isCustomerActionWebView: true });
  }

  return (
    <CmsPageVariant cmsPageKey="zuviz3.homePage">
      <Pod podKey="zuviz3.customerGuidance.categories">
        {({ getSectionText }) => (
          <>
            <Card
              {...{ analyticsElement, accessibilityLabel, accessibilityHint, testID }}
              accessibilityRole="button"
              colorStyle={getCustomerGuidanceTileConfig(getSectionText(category).body)?.colorName}
              noPadding
              onPress={open}
            >
              <View style={styles.content}>
                <View style={styles.icon}>
                  <PodSection sectionKey={category}>
                    <SectionImage mediaIndex={0} style={styles.icon} />
                  </PodSection>
                </View>
                <Text type="body2" bold style={styles.text}>
                  {heading}
                </Text>
                <Text type="body2" style={styles.text}>
                  {description}
                </Text>
              </View>
            </Card>
            {isDismissible && <RememberedDismissal contentId={analyticsElement} />}
          </>
        )}
      </Pod>
    </CmsPageVariant>
  );
}

/**
 * A dismiss button. Reports the dismissal to the personalisation service if content defines a
 * parameter for the tile.
 */
function RememberedDismissal({ contentId }: { contentId: string }) {
  const { mutateTargetField } = useTarget();
  const remember = (parameter?: string) =>
    parameter &&
    mutateTargetField(adobeTargetLocations.dismissCustomerGuidanceTile, { [parameter]: 'true' });

  return (
    <Pod podKey="zuviz3.customerGuidance.dismissibleTiles">
      {({ getSections }) => (
        <DismissButton
          analyticsElement={contentId}
          onPress={() =>
            remember(createContentIdToAdobeTargetProfileParameterMap(getSections()).get(contentId))
          }
        />
      )}
    </Pod>
  );
}

const createStyles = themed(({ spacing }) => ({
  content: { padding: spacing.m },
  icon: { width: 24, height: 24 },
  text: { paddingTop: spacing.s },
}));
