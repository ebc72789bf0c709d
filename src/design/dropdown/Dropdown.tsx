import { components } from 'config/copy/components';
import type { Frame } from 'design/theme';
import { isDefined } from 'helpers/values';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { DropdownChoice } from './DropdownItem';
import { DropdownList } from './DropdownList';
import { DropdownPicker } from './DropdownPicker';

type Props<Item extends DropdownChoice> = {
  items: readonly Item[];
  /** Stands in the field while nothing is chosen, and heads the list. May be empty. */
  placeholder?: string;
  onPress: (pick: { index: number; item: Item }) => void;
  label?: string;
  /** The index of the chosen item. The field follows every change of it. */
  initialValue?: number;
  disabled?: boolean;
  /** Shows the label also while nothing is chosen and the list is closed. */
  alwaysShowLabel?: boolean;
  viewStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  error?: boolean;
  analyticsElement?: string;
  /** Keeps the texts of the items out of session recordings. */
  isDropdownPII?: boolean;
  testID?: string;
};

/** A field for one choice out of several, whose list opens right over it. */
export function Dropdown<Item extends DropdownChoice>({
  items,
  placeholder = components.dropdown.placeholder,
  onPress,
  initialValue,
  alwaysShowLabel = false,
  viewStyle,
  testID = 'dropdown',
  ...field
}: Props<Item>) {
  const [focused, setFocused] = useState(false);
  const [buttonLocation, setButtonLocation] = useState<Frame>();
  const [chosenIndex, choose] = useState(initialValue);

  const [followed, follow] = useState(initialValue);
  if (initialValue !== followed) {
    follow(initialValue);
    choose(initialValue);
  }

  const chosen = isDefined(chosenIndex) ? items[chosenIndex] : undefined;
  const toggleBtn = () => setFocused(!focused);

  function itemPress(index: number, item: Item) {
    toggleBtn();
    choose(index);
    onPress({ index, item });
  }

  return (
    <View testID={testID}>
      <DropdownPicker
        {...field}
        selectedText={chosen?.text ?? placeholder}
        showLabel={alwaysShowLabel || focused || !!chosen}
        focused={focused}
        onPress={toggleBtn}
        setButtonLocation={setButtonLocation}
        style={viewStyle}
        testID={testID}
      />
      {focused && buttonLocation && (
        <DropdownList
          name={field.label ?? field.accessibilityLabel ?? placeholder}
          items={items}
          placeholder={placeholder}
          chosenIndex={chosen && chosenIndex}
          over={buttonLocation}
          onPick={itemPress}
          onClose={toggleBtn}
          isDropdownPII={field.isDropdownPII}
          testID={testID}
        />
      )}
    </View>
  );
}
