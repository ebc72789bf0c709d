import { components } from 'config/copy/components';
import { ThemedIcon } from 'design/icons';
import { RevealButton } from 'design/inputs/RevealButton';
import { TextInput } from 'design/inputs/TextInput';
import { Pressable, PressableWithAnalytics, useSectionCtx } from 'design/press';
import { CSMaskWrapper, codeText, Text, useScaledText } from 'design/text';
import { textStyles, themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { showToast } from 'design/toast';
import { copyToClipboard } from 'platform/clipboard';
import { type ComponentProps, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Copy } from '../../icons';

type Props = Omit<ComponentProps<typeof TextInput>, 'style'> & {
  title: string;
  enableCopyText?: boolean;
  analyticsElement?: string;
  style?: StyleProp<ViewStyle>;
};

/** Renders a value that can be copied but not edited. A secret value is masked initially. */
export function TextDisplay({
  title,
  value = '',
  secureTextEntry = false,
  enableCopyText = false,
  accessibilityLabel = title,
  analyticsElement,
  style,
  testID = 'text-display',
  ...field
}: Props) {
  const styles = useThemedStyles(createStyles);
  const valueStyle = useScaledText(textStyles.body1);
  // Large text needs the full width, so the buttons move below it.
  const isTextVeryLarge = useIsFontScaled('extraLarge');
  const { trackSectionAction } = useSectionCtx();
  const [isMasked, setIsMasked] = useState(secureTextEntry);

  function trackTouch() {
    if (analyticsElement) trackSectionAction(`${analyticsElement}-non-editable-field`);
  }

  async function copy() {
    await copyToClipboard(value, { isSecret: secureTextEntry });
    showToast(components.copyText.success(title), { type: 'success' });
  }

  return (
    <View style={[styles.box, style]} testID={`${testID}-container`}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={trackTouch}
        style={[styles.texts, isTextVeryLarge && styles.wholeRow]}
      >
        <Text type="body2" maxFontSizeMultiplier={2.5}>
          {title}
        </Text>
        <CSMaskWrapper isPII>
          <TextInput
            {...field}
            value={value}
            editable={false}
            secureTextEntry={isMasked}
            multiline={!isMasked}
            accessibilityLabel={accessibilityLabel}
            aria-disabled
            style={[styles.value, valueStyle, secureTextEntry && codeText]}
            testID={testID}
          />
        </CSMaskWrapper>
      </Pressable>
      {secureTextEntry && (
        <RevealButton title={title} isMasked={isMasked} onPress={() => setIsMasked(!isMasked)} />
      )}
      {enableCopyText && (
        <PressableWithAnalytics
          opacity
          accessibilityLabel={components.copyText.accessibilityLabel(title)}
          analyticsElement={analyticsElement && `${analyticsElement}-copy-text`}
          onPress={copy}
          style={styles.copy}
        >
          <ThemedIcon Icon={Copy} size={24} />
        </PressableWithAnalytics>
      )}
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingVertical: spacing.sm,
    paddingLeft: spacing.m,
    paddingRight: spacing.xs,
    borderRadius: 8,
    backgroundColor: colors.grey2,
  },
  texts: { flex: 1, gap: spacing.xxs, cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0 },
  wholeRow: { flexBasis: '100%' },
  value: { padding: 0, pointerEvents: 'none' },
  copy: { padding: spacing.sm },
}));
