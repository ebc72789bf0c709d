import { PodSection, SectionText } from 'content/pod';
import { Dropdown } from 'design/dropdown';
import { CrossInCircle, ThemedIcon } from 'design/icons';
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
        <PodSection
          sectionKey=".dropdownError"
          role="alert"
          style={styles.error}
          testID="priority-duration-error"
        >
          <ThemedIcon Icon={CrossInCircle} size={16} state="negative" />
          <SectionText component="body" type="body2" style={styles.message} />
        </PodSection>
      )}
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  field: { gap: spacing.s },
  error: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  message: { flex: 1, color: colors.negative },
}));
