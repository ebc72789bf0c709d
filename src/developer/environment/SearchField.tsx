import { Cross } from 'design/icons';
import { OutlinedTextInput } from 'design/inputs';

export const findMatches = (names: readonly string[], search: string) =>
  names.filter((name) => name.toLowerCase().includes(search.toLowerCase()));

type Props = {
  placeholder: string;
  value: string;
  onChangeText(text: string): void;
  /** The label of the button that clears the field. */
  clear: { accessibilityLabel: string; analyticsElement: string };
};

export const SearchField = ({ clear, ...input }: Props) => (
  <OutlinedTextInput
    {...input}
    accessibilityLabel={input.placeholder}
    autoCapitalize="none"
    autoCorrect={false}
    trailingIcon={
      input.value ? { ...clear, Icon: Cross, onPress: () => input.onChangeText('') } : undefined
    }
  />
);
