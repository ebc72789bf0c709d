import { useIsFocused, useNavigation } from '@react-navigation/native';
import { vip, vipIneligibility } from 'config/copy/vip';
import { vipPartiesSelector } from 'core/loyalty';
import { useVipStatusQuery } from 'core/operations/vipStatus.generated';
import { ScreenWithHeroImage } from 'design/frames';
import { useRedirect } from 'design/navigation/useRedirect';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { themed, useFontScale, useThemedStyles } from 'design/theme';
import { hubs, screens, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { usePictures } from '../shared/usePictures';
import { HeaderImage, heroOnlyReport } from './HeaderImage';

/**
 * Explains why the customer cannot join. Closes once they can, for example because they have paid an
 * overdue bill, and also if they have joined elsewhere.
 */
export function VIPIneligibleScreen() {
  const styles = useThemedStyles(createStyles);
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  const status = useVipStatusQuery({}, { select: vipPartiesSelector, refetchOnMount: 'always' });
  const loyalty = status.data?.first?.customerLoyalty;
  useRedirect(goBack, isFocused && !!(loyalty?.isEligible || loyalty?.hasRewards));
  const media = usePictures(['zuviz3.vip.ineligible']);
  useHubReport(hubs.vip, screens.vipIneligible, heroOnlyReport);

  return (
    <ScreenWithHeroImage
      title={vip.title}
      goBack
      hero={<HeaderImage media={media.data?.[0]?.attributes} testID="vip-ineligible-image" />}
      isLoading={media.isLoading}
      testID="vip-ineligible-screen"
    >
      <StylableSection
        name={sections.VIPIneligibleScreen}
        style={styles.page}
        testID="ineligible-content"
      >
        <Text type="heading2" accessibilityRole="header" aria-level={2}>
          {vipIneligibility.title}
        </Text>
        <Text type="body2">{vipIneligibility.body}</Text>
        <View role="list" style={styles.list}>
          {vipIneligibility.bulletList.map((reason) => (
            <Reason key={reason} text={reason} />
          ))}
        </View>
        <Text type="body2">{vipIneligibility.link}</Text>
      </StylableSection>
    </ScreenWithHeroImage>
  );
}

function Reason({ text }: { text: string }) {
  const styles = useThemedStyles(createStyles);
  // Centres the dot on the first line of the text.
  const marginTop = 12 * useFontScale() - 2;
  return (
    <View role="listitem" style={styles.row}>
      <View style={[styles.dot, { marginTop }]} />
      <Text type="body2" style={styles.reason}>
        {text}
      </Text>
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  page: { gap: spacing.m, padding: spacing.l },
  list: { gap: spacing.s },
  row: { flexDirection: 'row', gap: spacing.sm },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.grey80 },
  reason: { flex: 1 },
}));
