import { KovaRemoteConfig } from 'config/remote';
import { ThemedIcon } from 'design/icons';
import { isSmallDevice } from 'design/tabBar';
import { Text } from 'design/text';
import { palette, themed, useThemedStyles, useWindowSize } from 'design/theme';
import { View } from 'react-native';
import type { HubScreen } from './HubScreen';
import { tabIcons } from './tabIcons';

type Props = { focused: boolean; text: HubScreen; hasBadge: boolean; testID?: string };

/** Renders the icon and label of a tab. */
export function NavItem({ focused, text, hasBadge, testID }: Props) {
  const styles = useThemedStyles(createStyles);
  const { width } = useWindowSize();
  const isTall = isSmallDevice(width) && KovaRemoteConfig.FEATURE_FLAG_ENABLE_SMART_HOME_TAB_BAR;
  const icons = tabIcons[text];

  return (
    <View style={[styles.item, isTall && styles.tallItem]} testID={`${testID}-view`}>
      {focused && <View style={styles.banner} testID={`${testID}-selected-tab-banner`} />}
      <View>
        <ThemedIcon
          Icon={focused ? icons.filled : icons.outline}
          size={24}
          state={focused ? 'blue' : 'default'}
          testID={`${testID}-icon`}
        />
        {hasBadge && <View style={styles.badge} testID={`${testID}-badge`} />}
      </View>
      <Text
        type={focused ? 'tabBarActive' : 'tabBarInactive'}
        center
        maxFontSizeMultiplier={1}
        style={isTall && styles.tallText}
        testID={`${testID}-text`}
      >
        {text}
      </Text>
    </View>
  );
}

const createStyles = themed(({ borders, colors, spacing, textVariants }) => ({
  item: {
    flex: 1,
    alignItems: 'center',
    gap: spacing.xxs,
    paddingTop: spacing.sm,
    paddingHorizontal: spacing.xxs,
  },
  tallItem: { justifyContent: 'center', paddingTop: 0, paddingBottom: spacing.sm },
  // The height of a label with two lines, so that the icons of all tabs are aligned.
  tallText: { minHeight: 2 * textVariants.tabBarActive.lineHeight },
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 2,
    borderBottomLeftRadius: borders.borderRadius.pill,
    borderBottomRightRadius: borders.borderRadius.pill,
    backgroundColor: palette.blue,
  },
  badge: {
    position: 'absolute',
    top: -2,
    right: -4,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.negative,
  },
}));
