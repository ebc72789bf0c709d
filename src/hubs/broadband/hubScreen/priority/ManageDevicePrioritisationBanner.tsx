import { devicePrioritisation } from 'config/copy/homeWifi/pause';
import { Pod } from 'content/pod';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import type { Device } from '../../network/model';
import { useCorvNavigation } from '../../network/opening';
import { prioritisationFlow } from './prioritisationFlow';
import { usePrioritisationBannerConfig } from './usePrioritisationBannerConfig';

/** Shows which device is prioritised, and until when or why the priority has no effect now. */
export function ManageDevicePrioritisationBanner({ device }: { device: Device }) {
  const styles = useThemedStyles(createStyles);
  const { modalNav } = useCorvNavigation();
  const { getBannerConfig } = usePrioritisationBannerConfig(device);
  const manage = () => modalNav(prioritisationFlow(ScreenNames.CORV_MANAGE_DEVICE_PRIORITISATION));

  return (
    <Pod
      podKey=".managePrioritisationBanner.pod"
      style={styles.band}
      testID="prioritisation-banner"
    >
      {({ getSections, getText }) => {
        const { text, accessibilityLabel, analyticsElement } = getBannerConfig(getSections());
        return (
          <>
            <Text type="body2" accessibilityLabel={accessibilityLabel} style={styles.text} isPII>
              {text}
            </Text>
            <PressableWithAnalytics
              accessibilityLabel={devicePrioritisation.manageAccessibilityLabel}
              analyticsElement={analyticsElement}
              onPress={manage}
              hitSlop={12}
              opacity
            >
              <Text type="body2" bold style={styles.text}>
                {getText().body}
              </Text>
            </PressableWithAnalytics>
          </>
        );
      }}
    </Pod>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  band: {
    alignItems: 'flex-start',
    gap: spacing.xxs,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.l,
    backgroundColor: colors.positive,
  },
  text: { color: colors.white },
}));
