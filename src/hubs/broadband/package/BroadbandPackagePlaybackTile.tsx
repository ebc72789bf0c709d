import { PodButton } from 'content/buttons';
import { PodImage } from 'content/media';
import { Pod, PodSection, PodText, SectionText } from 'content/pod';
import { Card } from 'design/cards';
import { StylableSection } from 'design/press';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { useCorvNavigation } from '../network/opening';
import { PackagePlaybackProvider, usePackagePlaybackContext } from './PackagePlaybackProvider';
import { ProductHeading } from './ProductHeading';

/**
 * Shows the customer's broadband package and contract on the Broadband tab. Customers without
 * broadband have no tile.
 */
export const BroadbandPackagePlaybackTile = () => (
  <PackagePlaybackProvider>
    <Tile />
  </PackagePlaybackProvider>
);

function Tile() {
  const { textVariants } = useTheme();
  const styles = useThemedStyles(createStyles);
  const { navigate, modalNav } = useCorvNavigation();
  const { userBroadbandAndTalkProducts: products, isContentLoading } = usePackagePlaybackContext();
  const line = products?.broadband;
  if (!line || isContentLoading) return null;

  const expiryDate = line.contract?.contractEndDate ?? '';

  return (
    <Pod podKey=".packagePlayback" fieldData={{ expiryDate }}>
      {({ getText }) => (
        <StylableSection name={sections.packagePlayback} showGutter marginTopSize="l" isAnimated>
          <Card
            gradientStyle="bbPrimaryGradient"
            accessible={false}
            noPadding
            testID="broadband-package-playback-tile"
          >
            <PodImage mediaKey=".image" />
            <View style={styles.body}>
              <PodText
                component="heading"
                type="screenSubHeading"
                accessibilityRole="header"
                aria-level={2}
              />
              <ProductHeading />
              {line.isActive && (
                <PodSection sectionKey={expiryDate ? '.inContract' : '.rollingContract'}>
                  <SectionText
                    component="body"
                    type="markdown"
                    additionalStyles={[textVariants.body2, styles.paragraph]}
                    additionalContainerStyles={styles.contract}
                  />
                </PodSection>
              )}
              <PodButton
                ctaKey=".cta"
                analyticsElement={elements.checkYourUpgradeOptions}
                containerStyle={styles.upgrade}
                onPress={(url) =>
                  navigate(ScreenNames.WEB_VIEW_MODAL, {
                    title: getText().body,
                    url,
                    testID: 'broadband-package-playback-modal',
                  })
                }
              />
              <PodButton
                ctaKey=".viewPackageCta"
                type="secondary"
                analyticsElement={elements.viewYourPackage}
                containerStyle={styles.view}
                buttonStyle={styles.viewButton}
                onPress={() => modalNav({ screen: ScreenNames.PACKAGE_PLAYBACK_MODAL })}
              />
            </View>
          </Card>
        </StylableSection>
      )}
    </Pod>
  );
}

const createStyles = themed(({ spacing }) => ({
  body: { padding: spacing.l },
  contract: { margin: 0, marginVertical: spacing.xs },
  paragraph: { marginTop: 0, marginBottom: 0 },
  upgrade: { marginTop: spacing.xs, marginHorizontal: 0 },
  view: { marginHorizontal: 0 },
  viewButton: { marginVertical: spacing.xxs },
}));
