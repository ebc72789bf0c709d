import { asciiField, OutlinedTextInput } from 'design/inputs';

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
export const ProfileNameInput = ({ error, onChangeText, ...input }: Props) => (
  <OutlinedTextInput
    {...input}
    {...asciiField(onChangeText)}
    maxLength={50}
    helpText={error}
    state={error ? 'error' : 'regular'}
    testID="profile-name-input"
  />
);
