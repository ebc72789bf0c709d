import { broadband } from 'config/copy/broadband';
import { CmsScreenWithHero } from 'content/frames';
import { PodImage } from 'content/media';
import { PodText, usePodContext } from 'content/pod';
import { Button, fullWidth } from 'design/buttons';
import { Section, StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { elements, hubs, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { useWebview } from 'webPages/screens/useWebview';
import { PlainHeading } from '../pieces/Heading';

const { cmsKey, analyticsKey } = ScreenRegistry.BROADBAND_SCREEN;
const fallback = { minHeight: 200 };
const tiles = [{ key: sections.hero, value: { analyticsElement: elements.default } }];

type Props = { route: { params?: { refetchProfile?: (() => void) | string } } };

/** Introduces broadband and talk, and links to the web shop. Only deep links open this screen. */
export function BroadbandScreen({ route }: Props) {
  const styles = useThemedStyles(createStyles);
  const { refetchProfile } = route.params ?? {};
  useHubReport(hubs.broadband, analyticsKey, { tiles });

  return (
    <CmsScreenWithHero
      cmsKey={cmsKey}
      pod={{ podKey: '.prospectJourney' }}
      title={broadband.title}
      hero={<Picture />}
      testID="broadband-screen"
    >
      <StylableSection
        name={sections.broadbandProspect}
        showGutter
        marginTopSize="l"
        isAnimated
        style={styles.page}
      >
        <View style={styles.texts}>
          <PlainHeading type="heading2" center />
          <PodText component="sub_heading" type="body2" center />
          <PodText component="body" type="caption" center optional />
        </View>
        <Section
          name={sections.findOutMore}
          // The navigator passes a function, but a deep link can only pass a string.
          onFocusRefetch={typeof refetchProfile === 'function' ? refetchProfile : undefined}
        >
          <FindOutMore />
        </Section>
      </StylableSection>
    </CmsScreenWithHero>
  );
}

function Picture() {
  const { helpers } = usePodContext();
  const { width, height } = helpers.getMediaByIndex(0)?.asset_blurhash?.imageDimensions ?? {};
  return (
    <PodImage
      mediaIndex={0}
      {...(width && height ? { aspectRatio: width / height } : {})}
      fallbackStyles={fallback}
    />
  );
}

function FindOutMore() {
  const { generateWebviewNavigation } = useWebview();
  const url = usePodContext().helpers.getCtaByIndex(0)?.url ?? '';
  return (
    <Button
      text={broadband.broadbandButtonText}
      analyticsElement={elements.findOutMore}
      containerStyle={fullWidth}
      onPress={generateWebviewNavigation({ title: '', url, testID: 'web-view' })}
      testID="broadband-screen-button"
    />
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { flexGrow: 1, justifyContent: 'space-between', gap: spacing.l, marginBottom: spacing.m },
  texts: { gap: spacing.m },
}));
