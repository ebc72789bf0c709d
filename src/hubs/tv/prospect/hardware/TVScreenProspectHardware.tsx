import { CmsScreenWithHeader } from 'content/frames/CmsScreenWithHeader';
import { Pod, PodText } from 'content/pod';
import type { ContentSection } from 'core/content';
import { SegmentedControl } from 'design/choices';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { ScreenRegistry } from 'helpers/screens';
import { asHeading } from '../pieces/salesStyles';
import { ProspectHardwareCard } from './ProspectHardwareCard';
import { testIDPrefix, useBuyHardware } from './useBuyHardware';

/** Shows the devices for watching TV, each with its buttons for buying it. */
export function TVScreenProspectHardware() {
  const styles = useThemedStyles(createStyles);
  const isTextVeryLarge = useIsFontScaled('extraLarge');
  const buy = useBuyHardware();

  const toSegment = (device: ContentSection) => ({
    key: device._metadata?.uid ?? device.key,
    headingText: device.heading ?? '',
    segmentView: <ProspectHardwareCard section={device} onOpen={buy} />,
    analyticsElement: formatStringForAdobeAnalytics(device.heading ?? ''),
    testID: `${testIDPrefix}-control-${device.heading}`,
  });

  return (
    <CmsScreenWithHeader
      cmsKey={ScreenRegistry.TV_PROSPECT_HARDWARE}
      fullPage
      goBack
      testID={`${testIDPrefix}-screen`}
    >
      <Pod podKey=".Header" showGutter marginTopSize="l" style={styles.header}>
        <PodText component="heading" type="display5" center {...asHeading} />
        <PodText component="sub_heading" type="display5" center />
        <PodText component="body" type="body1" center />
      </Pod>
      <Pod podKey=".devicesSegment" analyticsName={sections.userAction} showGutter>
        {({ getSections }) => (
          <SegmentedControl
            segments={getSections().map(toSegment)}
            tabStyle={isTextVeryLarge ? 'leftAligned' : 'default'}
            useFontScaling
          />
        )}
      </Pod>
    </CmsScreenWithHeader>
  );
}

const createStyles = themed(({ spacing }) => ({
  header: { gap: spacing.s, marginBottom: spacing.s },
}));
