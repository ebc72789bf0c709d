import { type IconDrawing, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics, useSectionCtx } from 'design/press';
import { CSMaskWrapper, useScaledText } from 'design/text';
import { textStyles, themed, useThemedStyles } from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import { type ComponentPropsWithRef, useId, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FieldOutline } from './FieldOutline';
import { FieldTitle } from './FieldTitle';
import { RevealButton } from './RevealButton';
import { TextInput } from './TextInput';
import { ValidationText } from './ValidationText';

type TextInputProps = ComponentPropsWithRef<typeof TextInput>;

type Props = Omit<TextInputProps, 'style'> & {
  title?: string;
  helpText?: string;
  state?: 'regular' | 'error';
  LeadingIcon?: IconDrawing;
  trailingIcon?: {
    Icon?: IconDrawing;
    onPress?: () => void;
    accessibilityLabel?: string;
    analyticsElement?: string;
  };
  /** If set, tracks when the field gets the focus, and when it loses the focus after a change. */
  analyticsElement?: string;
  style?: StyleProp<ViewStyle>;
  inputStyle?: TextInputProps['style'];
};

/**
 * Renders the text field of all forms. The form controls the value and supplies the error text.
 * Session recordings hide both, because the error text may contain the value.
 */
export function OutlinedTextInput({
  title,
  value,
  helpText,
  state = 'regular',
  secureTextEntry,
  LeadingIcon,
  trailingIcon,
  analyticsElement,
  accessibilityLabel,
  onFocus,
  onBlur,
  style,
  inputStyle,
  testID = 'outlined-text-input',
  ...input
}: Props) {
  const styles = useThemedStyles(createStyles);
  const textStyle = useScaledText([textStyles.body1, inputStyle], input);
  const { trackSectionAction } = useSectionCtx();
  const titleId = useId();
  const reportedValue = useRef(value);
  const [isFocused, setIsFocused] = useState(false);
  const [isMasked, setIsMasked] = useState(true);

  const track = (change: 'focus' | 'blur') => {
    if (analyticsElement) trackSectionAction(`${analyticsElement}-${change}`);
  };

  return (
    <View style={style} testID={testID}>
      <CSMaskWrapper isPII>
        {isNotEmpty(title) && (
          <FieldTitle id={titleId} title={title} isInError={state === 'error'} />
        )}
        <View style={styles.box}>
          {LeadingIcon && (
            <ThemedIcon
              Icon={LeadingIcon}
              size={24}
              viewStyle={styles.leadingIcon}
              testID={`${testID}-leadingIcon`}
            />
          )}
          <TextInput
            accessibilityLabel={accessibilityLabel ?? (title && `${title} field`)}
            aria-labelledby={title && !accessibilityLabel ? titleId : undefined}
            aria-disabled={input.editable === false}
            placeholderTextColor={textStyles.body2Secondary.color}
            // On Android, `false` could undo the keyboard type "visible-password".
            secureTextEntry={secureTextEntry && isMasked}
            value={value}
            testID={`${testID}-entry-field`}
            {...input}
            onFocus={(event) => {
              track('focus');
              setIsFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              if (value !== reportedValue.current) {
                reportedValue.current = value;
                track('blur');
              }
              setIsFocused(false);
              onBlur?.(event);
            }}
            style={[styles.input, textStyle]}
          />
          {secureTextEntry ? (
            <RevealButton
              title={title}
              isMasked={isMasked}
              onPress={() => setIsMasked(!isMasked)}
            />
          ) : (
            trailingIcon?.Icon && (
              <PressableWithAnalytics
                accessibilityRole="button"
                accessibilityLabel={trailingIcon.accessibilityLabel}
                analyticsElement={trailingIcon.analyticsElement}
                onPress={trailingIcon.onPress}
                style={styles.trailingButton}
              >
                <ThemedIcon Icon={trailingIcon.Icon} size={24} testID={`${testID}-trailingIcon`} />
              </PressableWithAnalytics>
            )
          )}
          <FieldOutline isFocused={isFocused} isInError={state === 'error'} />
        </View>
        {isNotEmpty(helpText) && <ValidationText text={helpText} state={state} />}
      </CSMaskWrapper>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  box: { flexDirection: 'row', alignItems: 'center' },
  leadingIcon: { marginLeft: spacing.m },
  // Hides the browser's focus ring, because `FieldOutline` shows the focus.
  input: { flex: 1, minWidth: 0, padding: spacing.m, outlineStyle: 'solid', outlineWidth: 0 },
  trailingButton: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingLeft: spacing.m,
    paddingRight: spacing.l,
  },
}));
