import { IconTitleSection, type IconTitleSectionProps } from 'design/cards';
import { ChevronRight } from 'design/icons';
import { PressableWithAnalytics, useSectionCtx } from 'design/press';
import { labelOnPhones } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { decodeCorvUnicodeString } from 'helpers/text';
import { useState } from 'react';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { CheckBox } from './CheckBox';

export type ListItem = Pick<
  IconTitleSectionProps,
  'title' | 'subtitle' | 'subtitleColor' | 'icon' | 'style'
> & { itemId?: string };

/** Settings that apply to all rows of a list. */
export type RowSettings = Pick<IconTitleSectionProps, 'titleType' | 'subtitleType' | 'iconSize'> & {
  /** Adds a checkbox to each row. A press then selects the row instead of opening it. */
  selectable?: boolean;
  onSelect?: (isSelected: boolean, itemId: string) => void;
  onItemPress?: (itemId: string) => void;
  onLongPress?: (text: string) => void;
  itemStyle?: StyleProp<ViewStyle>;
  showDisclosure?: boolean;
  analyticsElement?: string;
  /** Keeps the titles out of session recordings. */
  isListItemPII?: boolean;
};

export function SimpleListItem({
  itemId = 'na',
  selectable = false,
  selected,
  onSelect,
  onItemPress,
  onLongPress,
  itemStyle,
  showDisclosure = false,
  analyticsElement,
  isListItemPII = false,
  ...section
}: ListItem & RowSettings & { selected?: boolean }) {
  const styles = useThemedStyles(createStyles);
  const { trackSectionAction } = useSectionCtx();
  const [ownValue, setOwnValue] = useState(false);
  const isSelected = selected ?? ownValue;
  const { subtitle } = section;
  const title = decodeCorvUnicodeString(section.title);
  const testID = `list-item-${itemId}`;

  const select = (value: boolean) => {
    setOwnValue(value);
    onSelect?.(value, itemId);
  };
  const check = (value: boolean) => {
    select(value);
    trackSectionAction(
      analyticsElement && `${analyticsElement}-${value ? 'selected' : 'unselected'}`,
    );
  };

  return (
    <View style={styles.row}>
      {selectable && (
        <CheckBox
          accessibilityLabel={title}
          animatedDuration={0.1}
          onChange={check}
          value={isSelected}
          viewStyle={styles.checkBox}
          testID={`${testID}-checkbox`}
        />
      )}
      <PressableWithAnalytics
        accessibilityRole="button"
        accessibilityLabel={labelOnPhones(`select ${title}`)}
        analyticsElement={analyticsElement}
        isTestIDPII={isListItemPII}
        onPress={() => (selectable ? select(!isSelected) : onItemPress?.(itemId))}
        onLongPress={onLongPress && (() => onLongPress(subtitle || title))}
        opacity
        style={[styles.section, itemStyle ?? styles.spacing]}
        testID={testID}
      >
        <IconTitleSection
          {...section}
          disclosureIcon={showDisclosure ? ChevronRight : undefined}
          isTitlePII={isListItemPII}
        />
      </PressableWithAnalytics>
    </View>
  );
}

const createStyles = themed(({ accessibility, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  checkBox:
    Platform.OS === 'ios'
      ? { width: spacing.l, height: spacing.l, marginRight: spacing.l }
      : accessibility.touchableArea,
  section: { flex: 1 },
  spacing: { marginVertical: spacing.sm, paddingRight: spacing.l },
}));
