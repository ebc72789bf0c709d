import { successVIP } from 'config/copy/vip';
import { useContentStackPod } from 'content/queries';
import { useFirstLoad } from 'core/loading/useFirstLoad';
import { vipTierSelector } from 'core/loyalty';
import { useVipStatusQuery } from 'core/operations/vipStatus.generated';
import { Button } from 'design/buttons';
import { ScreenWithHeader } from 'design/frames';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { Section } from 'design/press';
import { Text } from 'design/text';
import { elements, hubs, screens, sections } from 'helpers/analyticsKeys';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { Greeting } from './Greeting';
import { useLaunchNavigation } from './useLaunchNavigation';

/** Returns the content for a new member, which depends on the customer's tier. */
function useTierPod() {
  const status = useVipStatusQuery({}, { select: vipTierSelector });
  const code = status.data?.code;
  // Waits during a refetch, because the cached status still has the tier from before the customer
  // joined.
  const pods = useContentStackPod([`zuviz3.vipTier.${code}`], {
    enabled: !!code && !status.isFetching,
  });
  const isLoading = useFirstLoad({
    isLoading: false,
    isRestLoading: status.isFetching || pods.isLoading,
    isError: false,
  });
  return { pod: pods.data?.[0], isLoading };
}

export function VIPSuccessScreen() {
  const { returnToTabs, openNewTabs } = useLaunchNavigation();
  const { bottom } = useSafeAreaInsets();
  const { pod, isLoading } = useTierPod();
  useHubReport(hubs.vip, screens.vipSuccess, {});

  const { width, height } = pod?.media?.asset_blurhash?.imageDimensions ?? {};
  const aspectRatio = width && height ? width / height : undefined;

  const buttons = (
    <Section name={sections.vipSuccessActions}>
      <Button
        {...successVIP.primaryCTA}
        onPress={returnToTabs}
        analyticsElement={elements.viewMyRewards}
      />
      <Button
        {...successVIP.secondaryCTA}
        type="secondary"
        onPress={openNewTabs}
        analyticsElement={elements.viewLater}
      />
    </Section>
  );

  return (
    <ScreenWithHeader
      title={successVIP.title}
      hideIcon
      isLoading={isLoading}
      scrollEnabled={false}
      spacing="none"
      pageStyle={styles.fill}
      innerPageStyle={styles.fill}
      testID={successVIP.testID}
    >
      <ScrollView
        {...scrollByKeys}
        contentContainerStyle={[styles.page, { paddingBottom: bottom }]}
      >
        <Greeting
          image={{ url: pod?.media?.asset?.url, aspectRatio }}
          heading={pod?.subHeading}
          buttons={buttons}
        >
          <Text type="body2" center>
            {pod?.body}
          </Text>
        </Greeting>
      </ScrollView>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, page: { flexGrow: 1 } });
