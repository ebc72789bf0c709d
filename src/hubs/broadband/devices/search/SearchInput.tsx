import { deviceSearch } from 'config/copy/homeWifi/devices';
import { Cross, Magnifier } from 'design/icons';
import { OutlinedTextInput } from 'design/inputs';
import { elements } from 'helpers/analyticsKeys';
import type { Ref } from 'react';
import type { TextInput } from 'react-native';

type Props = {
  text: string;
  onChangeText(text: string): void;
  placeholder: string;
  ref?: Ref<TextInput>;
};

export const SearchInput = ({ text, onChangeText, placeholder, ref }: Props) => (
  <OutlinedTextInput
    ref={ref}
    value={text}
    onChangeText={onChangeText}
    placeholder={placeholder}
    accessibilityLabel={placeholder}
    autoCapitalize="none"
    autoCorrect={false}
    enterKeyHint="search"
    LeadingIcon={Magnifier}
    trailingIcon={{
      Icon: text ? Cross : undefined,
      accessibilityLabel: deviceSearch.clearAccessibilityLabel,
      analyticsElement: elements.clear,
      onPress: () => onChangeText(''),
    }}
    analyticsElement={elements.searchBar}
    testID="search-input"
  />
);
