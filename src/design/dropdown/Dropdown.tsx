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
  /** Shown until an item is selected, and as the first row of the list. Can be empty. */
  placeholder?: string;
  onPress: (pick: { index: number; item: Item }) => void;
  label?: string;
  /** Index of the selected item. If it changes, the field shows the new item. */
  initialValue?: number;
  disabled?: boolean;
  /** Shows the label even while the list is closed and no item is selected. */
  alwaysShowLabel?: boolean;
  viewStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  error?: boolean;
  analyticsElement?: string;
  /** Keeps the item labels out of session recordings. */
  isDropdownPII?: boolean;
  testID?: string;
};

/** Renders a field for one choice out of several. Its list opens on top of the field. */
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

  const [lastInitialValue, setLastInitialValue] = useState(initialValue);
  if (initialValue !== lastInitialValue) {
    setLastInitialValue(initialValue);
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
