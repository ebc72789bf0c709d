import { Button } from 'design/buttons';
import { moveByArrows, tabStop } from 'design/choices/moveByArrows';
import { useThemedStyles } from 'design/theme';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { View } from 'react-native';
import { createChoiceStyles } from './choiceStyles';

type Props = {
  /** Tells screen readers what is being chosen. */
  accessibilityLabel: string;
  data: readonly { title: string; value: number }[];
  selectedValue?: number;
  onValueChange: (value: number) => void;
  testID: string;
};

/** Renders a row of buttons that work like radio buttons. */
export function SingleSelectionButtonList({
  accessibilityLabel,
  data,
  selectedValue,
  onValueChange,
  testID,
}: Props) {
  const choice = useThemedStyles(createChoiceStyles);
  return (
    <View
      {...moveByArrows}
      role="radiogroup"
      aria-label={accessibilityLabel}
      style={choice.row}
      testID={testID}
    >
      {data.map(({ title, value }, index) => (
        <Button
          key={value}
          {...tabStop(value === (selectedValue ?? data[0]?.value))}
          text={title}
          type="basic"
          accessibilityRole="radio"
          accessibilityState={{ checked: value === selectedValue }}
          analyticsElement={toAnalyticsElement(title)}
          onPress={() => onValueChange(value)}
          containerStyle={choice.option}
          buttonStyle={value === selectedValue ? choice.chosen : choice.other}
          testID={`button${index}`}
        />
      ))}
    </View>
  );
}
