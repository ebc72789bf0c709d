import { OutlinedTextInput } from 'design/inputs';

type Props = {
  title?: string;
  placeholder?: string;
  value: string;
  /** What is wrong with the name. */
  error?: string;
  analyticsElement: string;
  onChangeText(name: string): void;
};

/** Takes more than a name may hold, so that the customer is told of the limit. */
export const ProfileNameInput = ({ error, ...input }: Props) => (
  <OutlinedTextInput
    {...input}
    maxLength={50}
    helpText={error}
    state={error ? 'error' : 'regular'}
    testID="profile-name-input"
  />
);
