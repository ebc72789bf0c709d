import { Cross, Info } from 'design/icons';
import { OutlinedTextInput, ValidationText } from 'design/inputs';
import { noop } from 'helpers/values';
import { type ComponentProps, useState } from 'react';

function Field({ value: initialValue = '', ...props }: ComponentProps<typeof OutlinedTextInput>) {
  const [value, setValue] = useState(initialValue);
  return <OutlinedTextInput {...props} value={value} onChangeText={setValue} />;
}

export const Empty = () => <Field title="Port number" keyboardType="number-pad" />;

export const WithPlaceholder = () => <Field title="Profile name" placeholder="The children" />;

export const WithHelp = () => (
  <Field title="Profile name" value="Ada" helpText="At most 50 characters" />
);

export const InError = () => (
  <Field
    title="Profile name"
    value="Ada?"
    state="error"
    helpText="Please use letters, digits and spaces only, and begin with a letter"
  />
);

export const Secret = () => <Field title="WiFi password" value="correct horse" secureTextEntry />;

export const WithIcons = () => (
  <Field
    title="Find a device"
    value="A rather long name that does not fit the field"
    LeadingIcon={Info}
    trailingIcon={{ Icon: Cross, accessibilityLabel: 'Clear the search', onPress: noop }}
  />
);

export const Disabled = () => <Field title="Serial number" value="1234-5678" editable={false} />;

export const Multiline = () => (
  <Field title="Your message" value={'Dear all,\nthe hub blinks.'} multiline numberOfLines={3} />
);

export const LongTitle = () => <Field title="The new password of your home WiFi network" />;

export const Untitled = () => <Field accessibilityLabel="Search" placeholder="Search" />;

export const ErrorAlone = () => <ValidationText text="Choose a time after the start" />;
