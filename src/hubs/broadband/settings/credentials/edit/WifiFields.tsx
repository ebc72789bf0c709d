import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { TickList } from 'content/pod';
import { ExpandingCard } from 'design/cards';
import type { useForm } from 'design/forms/useForm';
import { asciiField, OutlinedTextInput } from 'design/inputs';
import { Section } from 'design/press';
import { codeText } from 'design/text';
import { elements, sections } from 'helpers/analyticsKeys';
import { Platform, StyleSheet, View } from 'react-native';
import { TickBadge } from '../../icons';
import type { Credentials } from '../useWifiCredentials';
import { PasswordStrengthIndicator } from './PasswordStrengthIndicator';

const texts = wifiSettings.manageWifi.form;

/** Renders the fields for the Wi-Fi name and password, and the strength of the typed password. */
export function WifiFields({ form }: { form: ReturnType<typeof useForm<Credentials>> }) {
  const field = (name: keyof Credentials) =>
    ({
      ...asciiField((text) => form.setValue(name, text)),
      value: form.values[name],
      helpText: form.errors[name],
      state: form.errors[name] ? 'error' : 'regular',
      autoCapitalize: 'none',
      autoCorrect: false,
    }) as const;

  return (
    <>
      <Section name={sections.editProfileInputs}>
        <OutlinedTextInput
          {...field('ssid')}
          title={texts.ssidTitle}
          accessibilityLabel={texts.ssidAccessibilityLabel}
          autoComplete="off"
          // On Android, only this keyboard type turns off suggestions. Some keyboards add a space to
          // each, and devices would not recognise the network by a name that ends with a space.
          keyboardType={Platform.OS === 'android' ? 'visible-password' : 'ascii-capable'}
          // A long name wraps, but Enter does not add a line. Browsers need `onSubmitEditing` for
          // this too.
          multiline
          blurOnSubmit
          onSubmitEditing={form.check}
          analyticsElement={elements.ssidTextInput}
          testID="ssid-text-input"
        />
        <OutlinedTextInput
          {...field('password')}
          title={texts.passwordTitle}
          accessibilityLabel={texts.passwordAccessibilityLabel}
          // Stops browsers and phones from filling in the password of the customer's account.
          autoComplete="new-password"
          // Android would offer to save this password as the one of the customer's account.
          importantForAutofill="no"
          secureTextEntry
          inputStyle={codeText}
          analyticsElement={elements.passwordTextInput}
          testID="password-text-input"
        />
      </Section>
      <PasswordStrengthIndicator password={form.values.password} />
      <View>
        <Section name={sections.passwordStrength}>
          <ExpandingCard
            title={texts.passwordStrengthBulletTitle}
            titleType="informationTitle"
            accessibilityLabel={texts.passwordStrengthBulletAccessibilityLabel}
            shadow={false}
            noPadding
            style={styles.clear}
            innerStyle={styles.clear}
            analyticsElement={elements.whatMakesAStrongPassword}
            testID="what-makes-a-strong-password"
          >
            <TickList filter={({ key }) => key.includes('tick')} icon={TickBadge} />
          </ExpandingCard>
        </Section>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent' } });
