import ForceUpgradePicture from 'assets/images/force-upgrade.svg';
import { forceUpgrade } from 'config/copy/gates';
import { Button } from 'design/buttons';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { CachedImage, FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import type { PropsWithChildren } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

type Props = PropsWithChildren<{
  heading?: string;
  /** Replaces the default picture. */
  pictureUrl?: string;
  buttons?: readonly { text: string; onPress: () => void; testID?: string }[];
  testID: string;
  headingTestID?: string;
}>;

/** Renders a message that the app, or one of its hubs, is currently unavailable. */
export function BlockingLayout({
  heading,
  pictureUrl,
  buttons = [],
  testID,
  headingTestID = `${testID}-heading`,
  children,
}: Props) {
  const styles = useThemedStyles(createStyles);

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen} testID={testID}>
      <ScrollView {...scrollByKeys} contentContainerStyle={styles.page}>
        {!!heading && (
          <View style={styles.header}>
            <Text
              type="screenHeading"
              center
              role="heading"
              aria-level={1}
              maxFontSizeMultiplier={Platform.OS === 'ios' ? 1 : 1.2}
              testID={headingTestID}
            >
              {heading}
            </Text>
          </View>
        )}
        <View aria-hidden style={styles.picture} testID={`${testID}-image`}>
          {pictureUrl ? (
            <CachedImage
              source={{ uri: pictureUrl }}
              aspectRatio={FAST_IMAGE_DEFAULT_ASPECT_RATIO}
              style={styles.picture}
            />
          ) : (
            <ForceUpgradePicture width="100%" height="100%" />
          )}
        </View>
        <View style={styles.message}>{children}</View>
        {/* Android's navigation bar can be higher than the theme's inset. */}
        <SafeAreaView edges={{ bottom: 'maximum' }} style={styles.buttons}>
          {buttons.map(({ text, onPress, testID = toAnalyticsElement(text) }) => (
            <Button
              key={testID}
              text={text}
              onPress={onPress}
              accessibilityHint={Platform.OS === 'ios' ? forceUpgrade.buttonHintIOS : ''}
              testID={testID}
            />
          ))}
        </SafeAreaView>
      </ScrollView>
    </SafeAreaView>
  );
}

const createStyles = themed(({ colors, header, screens, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.mainBackground },
  page: { flexGrow: 1 },
  header: { minHeight: header.height, justifyContent: 'center', paddingHorizontal: spacing.l },
  picture: { width: '100%', aspectRatio: FAST_IMAGE_DEFAULT_ASPECT_RATIO },
  message: { flexGrow: 1, gap: spacing.m, padding: spacing.l },
  buttons: {
    gap: spacing.s,
    paddingHorizontal: spacing.l,
    paddingBottom: screens.insetBottom,
  },
}));
