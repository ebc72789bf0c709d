import { PodSection } from 'content/pod';
import { Dropdown } from 'design/dropdown';
import { ErrorMessage } from 'design/inputs';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { getDropdownItems } from '../durations';

type Props = {
  hoursAllowed: number;
  /** In hours. 0 until the customer has chosen a duration. */
  duration: number;
  onChoose: (hours: number) => void;
  isInputError: boolean;
  section: string;
  analyticsElement: string;
};

export function DurationField({
  hoursAllowed,
  duration,
  onChoose,
  isInputError,
  section,
  analyticsElement,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const items = getDropdownItems(hoursAllowed);

  return (
    <View style={styles.field}>
      <PodSection sectionKey=".dropdown" analyticsName={section}>
        {({ getText }) => (
          <Dropdown
            items={items}
            initialValue={items.findIndex(({ value }) => value === duration)}
            label={getText().heading}
            alwaysShowLabel
            placeholder={getText().body}
            error={isInputError}
            analyticsElement={analyticsElement}
            onPress={({ item }) => onChoose(item.value)}
          />
        )}
      </PodSection>
      {isInputError && (
        <PodSection sectionKey=".dropdownError">
          {({ getText }) => <ErrorMessage text={getText().body} testID="priority-duration-error" />}
        </PodSection>
      )}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({ field: { gap: spacing.s } }));
