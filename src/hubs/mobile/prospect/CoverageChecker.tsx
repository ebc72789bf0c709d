import { PodButton } from 'content/buttons';
import { Pod } from 'content/pod';
import { UtilityTile } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { StyleSheet } from 'react-native';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';

export function CoverageChecker() {
  const { pushUserToBrowser } = usePushUserToBrowser();
  return (
    <Pod
      podKey=".coverage.checker"
      analyticsName={sections.prospectCoverageChecker}
      marginTopSize="3xl"
      showGutter
    >
      <PodButton ctaKey="zuviz3.mobile.prospect.project.tandem.coverage.checker.cta">
        {({ text = '', url = '', media }) => (
          <UtilityTile
            title={text}
            iconUrl={media?.[0]?.asset?.url ?? ''}
            imageStyles={styles.icon}
            gradientStyle="mobilePrimaryInverted"
            analyticsElement={formatStringForAdobeAnalytics(text)}
            onPress={() => pushUserToBrowser(url)}
            testID="coverage-checker-utility-tile"
          />
        )}
      </PodButton>
    </Pod>
  );
}

const styles = StyleSheet.create({ icon: { width: 40, height: 40, alignSelf: 'center' } });
