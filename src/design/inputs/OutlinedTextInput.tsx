import { type IconDrawing, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics, useSectionCtx } from 'design/press';
import { CSMaskWrapper, useScaledText } from 'design/text';
import { textStyles, themed, useThemedStyles } from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import { type ComponentProps, useId, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FieldOutline } from './FieldOutline';
import { FieldTitle } from './FieldTitle';
import { RevealButton } from './RevealButton';
import { TextInput } from './TextInput';
import { ValidationText } from './ValidationText';

type TextInputProps = ComponentProps<typeof TextInput>;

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
  /** Told when the field is entered, and when it is left with another text. */
  analyticsElement?: string;
  style?: StyleProp<ViewStyle>;
  inputStyle?: TextInputProps['style'];
};

/**
 * The text field of all forms, which own its value and say what is wrong with it. Session recordings
 * never show what is typed, nor a message that may quote it.
 */
export function OutlinedTextInput({
  title,
  value,
  helpText,
  state = 'regular',
  secureTextEntry = false,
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
  // The outlines show the focus, in browsers too.
  input: { flex: 1, minWidth: 0, padding: spacing.m, outlineStyle: 'solid', outlineWidth: 0 },
  trailingButton: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingLeft: spacing.m,
    paddingRight: spacing.l,
  },
}));
