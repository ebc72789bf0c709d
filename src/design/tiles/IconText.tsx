import { type IconDrawing, type IconState, Info, ThemedIcon } from 'design/icons';
import { Markdown } from 'design/markdown';
import { Text } from 'design/text';
import { type TextVariant, textStyles, themed, useThemedStyles } from 'design/theme';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

type Props = {
  text: string;
  textType?: TextVariant;
  /** Renders the text as markdown. */
  markdown?: boolean;
  icon?: IconDrawing;
  iconSize?: number;
  iconState?: IconState;
  iconStyle?: StyleProp<ViewStyle>;
  iconAlign?: 'center' | 'top';
  isPII?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** Renders text with an icon beside it on a light panel. */
export function IconText({
  text,
  textType = 'body2',
  markdown = false,
  icon = Info,
  iconSize = 24,
  iconState,
  iconStyle,
  iconAlign = 'center',
  isPII = false,
  style,
  textStyle,
  testID = 'info-icon-tile',
}: Props) {
  const styles = useThemedStyles(createStyles);
  const shared = { isPII, testID: `${testID}-text` };
  return (
    <View
      // Markdown may contain links, which screen readers must be able to reach separately.
      accessible={!markdown}
      style={[
        styles.panel,
        markdown && styles.markdownPanel,
        style,
        iconAlign === 'center' && styles.centred,
      ]}
      testID={`${testID}-container`}
    >
      <ThemedIcon
        Icon={icon}
        size={iconSize}
        state={iconState}
        viewStyle={iconStyle}
        testID={`${testID}-icon`}
      />
      {markdown ? (
        <Markdown
          {...shared}
          additionalStyles={textStyles.body2}
          additionalContainerStyles={[styles.markdown, styles.text]}
        >
          {text}
        </Markdown>
      ) : (
        <Text {...shared} type={textType} style={[styles.text, textStyle]}>
          {text}
        </Text>
      )}
    </View>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  panel: {
    flexDirection: 'row',
    padding: spacing.s,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey5,
  },
  markdownPanel: { alignItems: 'center', width: '100%', paddingHorizontal: spacing.m },
  centred: { alignItems: 'center' },
  text: { flexShrink: 1, marginLeft: spacing.s },
  markdown: { margin: 0 },
}));
