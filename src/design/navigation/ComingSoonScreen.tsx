import { useNavigation } from '@react-navigation/native';
import sprout from 'assets/icons/sprout.svg';
import { ScreenWithHeader } from 'design/frames';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { createIcon, ThemedIcon } from 'design/icons';
import { GradientText, Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';

const Sprout = createIcon(sprout);

type Props = PropsWithChildren<{ title: string }>;

/** Holds the place of a screen that is still to come, with what can be done there already. */
export function ComingSoonScreen({ title, children }: Props) {
  const styles = useThemedStyles(createStyles);
  const navigation = useNavigation();
  // A hub's first screen is left by the tabs.
  const isHub =
    navigation.getState()?.index === 0 && navigation.getParent()?.getState().type === 'tab';

  return (
    <ScreenWithHeader
      {...(!isHub && { title, goBack: true })}
      scrollEnabled={false}
      pageStyle={styles.page}
      innerPageStyle={styles.page}
      testID="coming-soon-screen"
    >
      <ScrollView {...scrollByKeys} contentContainerStyle={styles.message}>
        <View style={styles.circle}>
          <ThemedIcon Icon={Sprout} size={64} gradient="orvoPrimaryGradient" />
        </View>
        {isHub && (
          <View accessible role="heading" aria-level={1}>
            <GradientText text={title} textType="heading1" gradientStyle="orvoPrimaryGradient" />
          </View>
        )}
        <Text type="body2" center style={styles.hint}>
          This part of the app is still growing. Look in again soon.
        </Text>
        {children}
      </ScrollView>
    </ScreenWithHeader>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  page: { flex: 1 },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.m },
  circle: {
    width: 144,
    height: 144,
    borderRadius: 72,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.grey2,
    marginBottom: spacing.s,
  },
  hint: { maxWidth: 260 },
}));
