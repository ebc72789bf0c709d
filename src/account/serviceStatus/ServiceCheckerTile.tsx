import { CtaImage } from 'content/media';
import { Pod, PodSection, SectionText } from 'content/pod';
import { useServiceCheck } from 'core/serviceCheck/useServiceCheck';
import { StylableSection } from 'design/press';
import { type GradientName, type SpacingStep, themed, useThemedStyles } from 'design/theme';
import { UtilityTile } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { LastChecked } from './LastChecked';
import { RAG_STATUS_ICON_COLORS } from './statusColors';
import { useOpenServiceChecker } from './useOpenServiceChecker';

type Props = { gradientStyle?: GradientName; showGutter?: boolean; marginTopSize?: SpacingStep };

/**
 * Shows the status of the customer's services, with text from the page's pod ".serviceCheckerTile".
 */
export function ServiceCheckerTile({ gradientStyle = 'orvoPrimaryGradient', ...margins }: Props) {
  const styles = useThemedStyles(createStyles);
  const open = useOpenServiceChecker('service-checker-web-view');
  const { check, status } = useServiceCheck();
  const color = RAG_STATUS_ICON_COLORS[status];

  const icon = (
    <View>
      <CtaImage ctaKey=".cta" style={styles.picture} />
      {color && <View style={[styles.dot, { backgroundColor: color }]} testID="status-icon" />}
    </View>
  );

  return (
    <Pod podKey=".serviceCheckerTile" testID="service-checker-rag-status-tile">
      {({ getText, getCtaURL }) => (
        <StylableSection name={elements.serviceChecker} {...margins}>
          <UtilityTile
            title={getText().heading}
            gradientStyle={gradientStyle}
            iconComponent={icon}
            onPress={() => getCtaURL('.cta') && open(getCtaURL('.cta'))}
            innerContainerStyles={styles.inner}
            iconContainerStyles={styles.icon}
            subtitleStyles={styles.body}
            analyticsElement={elements.serviceChecker}
            testID="service-checker-tile"
          >
            <PodSection sectionKey={`.${status}`}>
              <SectionText component="body" type="body2" />
            </PodSection>
            {color && check.timestamp && <LastChecked timestamp={check.timestamp} />}
          </UtilityTile>
        </StylableSection>
      )}
    </Pod>
  );
}

const createStyles = themed(({ spacing }) => ({
  inner: { alignItems: 'flex-start', paddingTop: spacing.m, paddingBottom: spacing.s },
  icon: { justifyContent: 'flex-start' },
  picture: { width: 48, height: 48 },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: spacing.m,
    height: spacing.m,
    borderRadius: spacing.s,
  },
  body: { marginTop: spacing.xs },
}));
