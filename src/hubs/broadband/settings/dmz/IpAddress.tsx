import { components } from 'config/copy/components';
import { OutlinedTextInput, ValidationText } from 'design/inputs';
import { Pressable } from 'design/press';
import { CSMaskWrapper, Text } from 'design/text';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { removeLeadingZeros, removeNonNumerical } from 'helpers/text';
import { Fragment } from 'react';
import { View } from 'react-native';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';

type Props = {
  networkIdNumbers: readonly string[];
  hostIdNumber: string;
  onChange(hostIdNumber: string): void;
  error?: string;
  /** True if the DMZ is on at the hub, even if the toggle shows an unsaved change. */
  isDmzEnabled: boolean;
};

const texts = components.ipAddress;

/** Renders an address in the home network, of which only the last part can be edited. */
export function IpAddress({
  networkIdNumbers,
  hostIdNumber,
  onChange,
  error,
  isDmzEnabled,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { trackPress } = useAnalytics();
  // Four numbers must fit side by side on the narrowest phone.
  const scaling = { maxFontSizeMultiplier: useTheme().typography.threshold.mediumFontScale };

  return (
    <View testID="ip-address">
      <Text type="screenHeading">{texts.title}</Text>
      <CSMaskWrapper isPII>
        <View style={styles.row}>
          {networkIdNumbers.map((part, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the parts of an address differ only in their position
            <Fragment key={position}>
              <Pressable
                accessible={false}
                tabIndex={-1}
                onPress={() => trackPress(elements.dmzIpNonEditableField)}
                style={[styles.part, styles.fixed]}
                testID={`network-id-number-${position}`}
              >
                <Text type="body1" center {...scaling}>
                  {part}
                </Text>
              </Pressable>
              <Text type="body1" aria-hidden {...scaling}>
                .
              </Text>
            </Fragment>
          ))}
          <OutlinedTextInput
            {...scaling}
            value={hostIdNumber}
            onChangeText={(text) => onChange(removeLeadingZeros(removeNonNumerical(text)))}
            keyboardType="numeric"
            returnKeyType="done"
            state={error ? 'error' : 'regular'}
            accessibilityLabel={texts.hostAccessibilityLabel}
            analyticsElement={isDmzEnabled ? elements.hostIdNumberEdit : elements.hostIdNumber}
            style={styles.part}
            inputStyle={styles.input}
            testID="host-id-number"
          />
        </View>
      </CSMaskWrapper>
      {error && <ValidationText text={error} />}
    </View>
  );
}

const createStyles = themed(({ colors, form, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, marginTop: spacing.s },
  part: { flex: 1 },
  fixed: {
    paddingVertical: spacing.m,
    borderRadius: form.outlinedTextInput.outlineRadius,
    backgroundColor: colors.grey5,
    cursor: 'auto',
  },
  input: { paddingHorizontal: 0, textAlign: 'center' },
}));
