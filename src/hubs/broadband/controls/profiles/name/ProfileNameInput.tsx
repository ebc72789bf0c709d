import { OutlinedTextInput } from 'design/inputs';

type Props = {
  title?: string;
  placeholder?: string;
  value: string;
  /** The message that explains why the name is invalid. */
  error?: string;
  analyticsElement: string;
  onChangeText(name: string): void;
};

/**
 * Accepts more characters than a name may have, so that the customer sees the message about the
 * limit.
 */
export const ProfileNameInput = ({ error, ...input }: Props) => (
  <OutlinedTextInput
    {...input}
    maxLength={50}
    // An iPhone's default keyboard types curly apostrophes, which a profile's name may not contain.
    keyboardType="ascii-capable"
    helpText={error}
    state={error ? 'error' : 'regular'}
    testID="profile-name-input"
  />
);
