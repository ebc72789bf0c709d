import { PodImage } from 'content/media';
import { Pod } from 'content/pod';
import type { ContentCta } from 'core/content';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { InfoTile } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { useWebview } from 'webPages/screens/useWebview';
import { usePackagePlaybackContext } from '../PackagePlaybackProvider';
import { type BillProps, SeeMyBillButton } from '../SeeMyBillButton';

/** Shows the customer's talk plan, with links to their bill and to call prices. */
export function TalkContent({ isRoiCustomer, ...bill }: BillProps & { isRoiCustomer: boolean }) {
  const styles = useThemedStyles(createStyles);
  const isTextVeryLarge = useIsFontScaled('extraLarge');
  const { talkContent, isContentLoading, userBroadbandAndTalkProducts } =
    usePackagePlaybackContext();
  if (isContentLoading) return <LoadingSpinner />;

  return (
    <Pod podKey=".talk">
      {({ getCta }) => (
        <>
          <View style={styles.row}>
            {!isTextVeryLarge && (
              <PodImage mediaIndex={0} applyBorderRadiusStyle style={styles.logo} />
            )}
            <Text type="display6" bold style={styles.name} testID="heading-text">
              {talkContent?.heading ?? userBroadbandAndTalkProducts?.talk?.billName}
            </Text>
          </View>
          {!!talkContent?.subHeading && (
            <Text type="body1" style={styles.body} testID="body-text">
              {talkContent.subHeading}
            </Text>
          )}
          <SeeMyBillButton {...bill} cta={getCta('.seeYourBillCta')} />
          <TariffGuide cta={getCta(isRoiCustomer ? '.infoCtaRoi' : '.infoCta')} />
        </>
      )}
    </Pod>
  );
}

function TariffGuide({ cta }: { cta?: ContentCta }) {
  const styles = useThemedStyles(createStyles);
  const { generateWebviewNavigation } = useWebview();
  if (!cta) return null;

  const { text = '', description = '', url = '' } = cta;
  return (
    <InfoTile
      text={text}
      analyticsElement={elements.orvoTalkTariffGuideCta}
      containerStyle={styles.guide}
      onPress={generateWebviewNavigation({
        title: description,
        url,
        testID: 'orvo-talk-help-modal',
      })}
      testID="orvo-talk-help-tile"
    />
  );
}

const createStyles = themed(({ shadows, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    marginTop: spacing.l,
    marginBottom: spacing.s,
  },
  logo: {
    ...shadows.logo,
    width: spacing['3xl'],
    height: spacing['3xl'],
    borderRadius: spacing.xs,
  },
  name: { flex: 1 },
  body: { fontSize: spacing.m, marginVertical: spacing.m },
  guide: { marginTop: spacing.ml },
}));
