import { ErrorMessage } from 'design/inputs/ErrorMessage';
import { ShowAll } from 'design/lists';
import { PressableWithAnalytics } from 'design/press';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { isDefined } from 'helpers/values';
import { View } from 'react-native';
import { moveByArrows, tabStop } from './moveByArrows';
import { RadioOption, type RadioOptionTexts, type RadioPictures } from './RadioOption';

export type RadioOptionData<Value, Status = string> = RadioOptionTexts<Status> & {
  value: Value;
  analyticsElement?: string;
};

type Props<Value, Status> = RadioPictures<Status> & {
  /** Accessibility label of the group, which says what is being chosen. */
  accessibilityLabel: string;
  data: readonly RadioOptionData<Value, Status>[];
  selectedValue?: Value;
  onValueChange?: (value: Value) => void;
  error?: { displayError: boolean; message: string };
  /** Shows only the first few options until the customer expands the list. */
  truncateList?: boolean;
  truncateThreshold?: number;
  analyticsElement?: string;
  /** Keeps the titles out of session recordings and analytics. */
  isListItemPII?: boolean;
  testID?: string;
};

export function RadioList<Value, Status = string>({
  accessibilityLabel,
  data,
  selectedValue,
  onValueChange,
  error,
  truncateList = false,
  truncateThreshold = 3,
  analyticsElement,
  isListItemPII = false,
  testID = 'radio-list',
  ...pictures
}: Props<Value, Status>) {
  const isInError = !!error?.displayError;

  const selected = data.findIndex(({ value }) => value === selectedValue);
  const isInSight = selected >= 0 && (!truncateList || selected < truncateThreshold);

  const options = data.map(({ value, analyticsElement: ownElement, ...option }, index) => {
    const optionID = `${testID}-radio-${index}`;
    const name = isListItemPII ? index : toAnalyticsElement(option.title);
    return (
      <PressableWithAnalytics
        key={optionID}
        {...tabStop(index === selected || (index === 0 && !isInSight))}
        accessibilityRole="radio"
        accessibilityState={{ checked: value === selectedValue }}
        analyticsElement={ownElement ?? [analyticsElement, name].filter(isDefined).join('-')}
        onPress={onValueChange && (() => onValueChange(value))}
        testID={optionID}
      >
        <RadioOption
          {...option}
          {...pictures}
          isSelected={value === selectedValue}
          isInError={isInError}
          isPII={isListItemPII}
        />
      </PressableWithAnalytics>
    );
  });

  return (
    <View {...moveByArrows} role="radiogroup" aria-label={accessibilityLabel} testID={testID}>
      {truncateList && options.length > 0 ? (
        <ShowAll threshold={truncateThreshold} testID={`show-${testID}`}>
          {options}
        </ShowAll>
      ) : (
        options
      )}
      {isInError && <ErrorMessage text={error.message} testID={`${testID}-error`} />}
    </View>
  );
}
