import { useNavigation } from '@react-navigation/native';
import { vip } from 'config/copy/vip';
import { getLoadState } from 'core/loading/getLoadState';
import { useTrackedVIPStatus, vipPartiesSelector } from 'core/loyalty';
import { Button } from 'design/buttons';
import { ScreenWithHeroImage } from 'design/frames';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements, hubs, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { usePictures } from '../shared/usePictures';
import { HeaderImage, heroOnlyReport } from './HeaderImage';

/**
 * Invites a customer to join. The button opens the join modal, or the reasons why the customer
 * cannot join.
 */
export function VIPUnregisteredLayout({ testID }: { testID: string }) {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const status = useTrackedVIPStatus(vipPartiesSelector);
  const media = usePictures(['zuviz3.vipProspectHero']);
  useHubReport(hubs.vip, screens.vipUnregistered, heroOnlyReport);

  const findOutMore = () =>
    status.data?.first?.customerLoyalty.isEligible
      ? navigate(ScreenNames.MODAL_NAVIGATOR, { screen: ScreenNames.JOIN_VIP })
      : navigate(ScreenNames.VIP_INELIGIBLE_SCREEN);

  function retry() {
    media.refetch();
    status.refetch();
  }

  return (
    <ScreenWithHeroImage
      title={vip.title}
      hero={<HeaderImage media={media.data?.[0]?.attributes} testID="vip-header-image" />}
      isLoading={status.isLoading || media.isLoading}
      isError={getLoadState(status).isError}
      error={status.error}
      retry={retry}
      profilerId={ScreenNames.VIP_UNREGISTERED_SCREEN}
      testID={testID}
    >
      <StylableSection name={sections.unregisteredVIP} style={styles.page}>
        <Text
          type="heading2"
          center
          accessibilityRole="header"
          aria-level={2}
          testID="vip-sub-text"
        >
          {vip.unregistered.heading}
        </Text>
        <StylableSection name={sections.unregisteredVIP} style={styles.paragraphs}>
          {vip.unregistered.bodyText.map((paragraph) => (
            <Text key={paragraph} type="body2">
              {paragraph}
            </Text>
          ))}
        </StylableSection>
        <StylableSection name={sections.customerActions}>
          <Button
            text={vip.buttonText}
            onPress={findOutMore}
            analyticsElement={elements.findOutMore}
            testID="join-vip-screen-button"
          />
        </StylableSection>
      </StylableSection>
    </ScreenWithHeroImage>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { flexGrow: 1, gap: spacing.l, padding: spacing.m, paddingTop: spacing.l },
  paragraphs: { flexGrow: 1, gap: spacing.l, paddingHorizontal: spacing.s },
}));
