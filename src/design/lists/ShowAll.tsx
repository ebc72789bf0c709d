import { components } from 'config/copy/components';
import { ChevronDown, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { Children, type ReactNode, type RefObject, useState } from 'react';
import { Animated, LayoutAnimation, Platform, View } from 'react-native';
import { useGrowingCount } from './useGrowingCount';

type Props = {
  children: ReactNode;
  /** The number of children that are always visible. */
  threshold?: number;
  onChange?: (isExpanded: boolean) => void;
  /** The surrounding scroll view, which scrolls to its end after each change. */
  scrollRef?: RefObject<{ scrollToEnd(options: { animated: boolean }): void } | null>;
  testID: string;
};

const texts = components.show;

const expand = {
  text: texts.showAll,
  hint: texts.showAllAccessibilityHint,
  analyticsElement: elements.showAll,
};
const collapse = {
  text: texts.showLess,
  hint: texts.showLessAccessibilityHint,
  analyticsElement: elements.showLess,
};

/** Renders the first few children, and a button that shows and hides the rest. */
export function ShowAll({ children, threshold = 2, onChange, scrollRef, testID }: Props) {
  const styles = useThemedStyles(createStyles);
  const [isExpanded, setIsExpanded] = useState(false);
  const [turn] = useState(() => new Animated.Value(0));

  const entries = Children.toArray(children);
  const isCollapsible = entries.length > threshold;
  const unfolded = useGrowingCount(isExpanded ? entries.length - threshold : 0);
  const { text, hint, analyticsElement } = isExpanded ? collapse : expand;

  const scrollToEnd = () => scrollRef?.current?.scrollToEnd({ animated: true });

  const toggle = () => {
    Animated.timing(turn, {
      toValue: isExpanded ? 0 : 1,
      duration: 100,
      useNativeDriver: Platform.OS !== 'web',
    }).start(({ finished }) => {
      if (!finished) return;
      // Browsers do not animate layout changes. They run the callback at once, before the new
      // children have rendered, so the scroll has to wait.
      const onLaidOut = () => setTimeout(scrollToEnd);
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut, onLaidOut);
      setIsExpanded(!isExpanded);
    });
    onChange?.(!isExpanded);
  };

  return (
    <View testID={testID}>
      <View style={styles.items} testID={`${testID}-items`}>
        {entries.slice(0, threshold + unfolded)}
      </View>
      {isCollapsible && (
        <PressableWithAnalytics
          accessibilityRole="button"
          accessibilityLabel={text}
          accessibilityHint={hint}
          accessibilityState={{ expanded: isExpanded }}
          analyticsElement={analyticsElement}
          onPress={toggle}
          opacity
          style={styles.toggle}
          testID={`${testID}-pressable`}
        >
          <Text
            type="mediumBodyBlue18"
            maxFontSizeMultiplier={2}
            style={styles.text}
            testID={`${testID}-pressable-text`}
          >
            {text}
          </Text>
          <Animated.View
            style={{
              transform: [
                {
                  rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] }),
                },
              ],
            }}
            testID={`${testID}-pressable-chevron`}
          >
            <ThemedIcon Icon={ChevronDown} size={32} state="iconPrimary" />
          </Animated.View>
        </PressableWithAnalytics>
      )}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  // Leaves room for the children's shadows, which a layout animation would cut off.
  items: { margin: -4, padding: spacing.xs, paddingBottom: 0 },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: spacing.sm,
    paddingBottom: spacing.l,
  },
  text: { minWidth: 80, textAlign: 'center', marginRight: spacing.xs },
}));
