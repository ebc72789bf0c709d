import { deviceSearch } from 'config/copy/homeWifi/devices';
import { Cross, Magnifier } from 'design/icons';
import { OutlinedTextInput } from 'design/inputs';
import { elements } from 'helpers/analyticsKeys';

type Props = { text: string; onChangeText(text: string): void; placeholder: string };

export const SearchInput = ({ text, onChangeText, placeholder }: Props) => (
  <OutlinedTextInput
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
