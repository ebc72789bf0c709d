import { components } from 'config/copy/components';
import { DialogView } from 'design/focus';
import { ScreenModal } from 'design/focus/ScreenModal';
import { PressableWithAnalytics } from 'design/press';
import { type Frame, themed, useThemedStyles, useWindowSize } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { isDefined, isNotEmpty } from 'helpers/values';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { type DropdownChoice, DropdownItem } from './DropdownItem';
import { inBrowser } from './inBrowser';
import { placeList } from './placeList';

type Props<Item> = {
  /** Label for screen readers. */
  name: string;
  items: readonly Item[];
  placeholder: string;
  chosenIndex?: number;
  /** Position of the dropdown's field, which the list covers. */
  over: Frame;
  onPick: (index: number, item: Item) => void;
  onClose: () => void;
  isDropdownPII?: boolean;
  testID: string;
};

/** Renders the open list in a modal, so that nothing behind it can be pressed. */
export function DropdownList<Item extends DropdownChoice>({
  name,
  items,
  placeholder,
  chosenIndex,
  over,
  onPick,
  onClose,
  isDropdownPII,
  testID,
}: Props<Item>) {
  const styles = useThemedStyles(createStyles);
  const { height } = useWindowSize();
  const startingRow = useRef<View>(null);

  return (
    <ScreenModal
      transparent
      aria-label={name}
      onShow={() => startingRow.current?.focus()}
      onRequestClose={onClose}
    >
      <DialogView onEscape={onClose} style={styles.fill}>
        <PressableWithAnalytics
          accessibilityLabel={components.dropdown.closeAccessibilityLabel}
          analyticsElement={elements.close}
          onPress={onClose}
          style={styles.fill}
          testID="close-dropdown-menu"
        />
        <View style={[styles.place, placeList(over, height)]} testID="dropdown-picker-container">
          <View style={styles.card}>
            <ScrollView
              {...inBrowser.list}
              accessibilityRole="combobox"
              accessibilityLabel={name}
              contentContainerStyle={styles.rows}
            >
              {isNotEmpty(placeholder) && (
                <DropdownItem
                  text={placeholder}
                  isSelected={!isDefined(chosenIndex)}
                  testID={testID}
                />
              )}
              {items.map((item, index) => (
                <DropdownItem
                  key={item.value ?? item.text}
                  ref={index === (chosenIndex ?? 0) ? startingRow : undefined}
                  text={item.text}
                  isSelected={index === chosenIndex}
                  onPress={() => onPick(index, item)}
                  analyticsElement={item.analyticsElement}
                  isDropdownPII={isDropdownPII}
                  testID={`${testID}-item-${item.value}`}
                />
              ))}
            </ScrollView>
          </View>
        </View>
      </DialogView>
    </ScreenModal>
  );
}

const createStyles = themed(({ shadows, spacing }) => ({
  fill: { flex: 1 },
  place: { position: 'absolute' },
  card: { ...shadows.tile, flexShrink: 1, marginTop: 6, borderRadius: 6 },
  rows: { padding: spacing.s },
}));
