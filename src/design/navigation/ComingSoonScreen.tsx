import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import sprout from 'assets/icons/sprout.svg';
import { Button } from 'design/buttons';
import { createIcon, ThemedIcon } from 'design/icons';
import { GradientText, Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

const Sprout = createIcon(sprout);

type Props = Pick<StackScreenProps<ParamListBase>, 'navigation'> & { title: string };

/** Holds the place of a screen that is still to come. */
export function ComingSoonScreen({ title, navigation }: Props) {
  const styles = useThemedStyles(createStyles);
  // A hub's first screen has the tabs to leave by.
  const isFirstOfTab =
    navigation.getState().index === 0 && navigation.getParent()?.getState().type === 'tab';

  return (
    <SafeAreaView edges={['top']} style={styles.screen} testID="coming-soon-screen">
      <View style={styles.message}>
        <View style={styles.circle}>
          <ThemedIcon Icon={Sprout} size={64} gradient="orvoPrimaryGradient" />
        </View>
        <View role="heading">
          <GradientText
            text={title}
            textType="heading1"
            textAlign="center"
            gradientStyle="orvoPrimaryGradient"
          />
        </View>
        <Text type="body2" center style={styles.hint}>
          This part of the app is still growing. Look in again soon.
        </Text>
      </View>
      {!isFirstOfTab && <Button type="secondary" text="Go back" onPress={navigation.goBack} />}
    </SafeAreaView>
  );
}

const createStyles = themed(({ colors, screens, spacing }) => ({
  screen: {
    flex: 1,
    padding: screens.marginHorizontal,
    backgroundColor: colors.mainBackground,
  },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.m },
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
