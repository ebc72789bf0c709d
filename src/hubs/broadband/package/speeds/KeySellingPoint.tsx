import download from 'assets/icons/speed-down.svg';
import stopwatch from 'assets/icons/speed-stopwatch.svg';
import upload from 'assets/icons/speed-up.svg';
import wifiProtected from 'assets/icons/wifi-protected.svg';
import { findByKey } from 'content/page/findContent';
import { createIcon, ThemedIcon } from 'design/icons';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { replaceVariables } from 'helpers/contentTemplates';
import { View } from 'react-native';
import { usePackagePlaybackContext } from '../PackagePlaybackProvider';
import { getSpeedValues } from './sellingPoints';

/** The CMS stores the name of the icon in the sub-heading. */
const icons = new Map([
  ['downloadLinear', createIcon(download)],
  ['linearDownload', createIcon(download)],
  ['uploadLinear', createIcon(upload)],
  ['stopwatchLinear', createIcon(stopwatch)],
  ['wifiLockCircleLinear', createIcon(wifiProtected)],
]);

/** Renders one CMS section about the package, with the customer's own speeds filled in. */
export function KeySellingPoint({ contentKey }: { contentKey: string }) {
  const styles = useThemedStyles(createStyles);
  const isTextVeryLarge = useIsFontScaled('extraLarge');
  const { broadbandContent, userBroadbandAndTalkProducts } = usePackagePlaybackContext();
  const section = findByKey(broadbandContent?.sections, contentKey);
  if (!section) return null;

  const speeds = getSpeedValues(userBroadbandAndTalkProducts?.activeBroadband);
  const { heading, sub_heading = '', body_text } = replaceVariables(section, speeds);
  const Icon = icons.get(sub_heading);

  return (
    <View style={styles.row} testID={contentKey}>
      {Icon && !isTextVeryLarge && (
        <ThemedIcon
          Icon={Icon}
          size={24}
          isScalable
          state="iconPrimary"
          viewStyle={styles.icon}
          testID="ksp-icon"
        />
      )}
      <View style={styles.texts}>
        <Text type="screenHeading" testID={`${contentKey}-heading`}>
          {heading}
        </Text>
        <Text type="body2" testID={`${contentKey}-body`}>
          {body_text}
        </Text>
      </View>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', marginVertical: spacing.s },
  icon: { marginHorizontal: spacing.m, marginBottom: spacing.m },
  texts: { flex: 1 },
}));
