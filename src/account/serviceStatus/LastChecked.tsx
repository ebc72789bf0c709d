import { PodSection, SectionText } from 'content/pod';
import { useNow } from 'core/loading/useNow';
import { Clock, ThemedIcon } from 'design/icons';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { describeLastCheck } from './describeLastCheck';

/** Milliseconds. Short, because the next minute can begin right after an update. */
const UPDATE_INTERVAL = 10_000;

export function LastChecked({ timestamp }: { timestamp: string }) {
  const styles = useThemedStyles(createStyles);
  const isTextLarge = useIsFontScaled();
  const now = useNow(UPDATE_INTERVAL);

  return (
    <View style={styles.row} testID="last-checked">
      {!isTextLarge && (
        <ThemedIcon Icon={Clock} size={16} viewStyle={styles.icon} testID="last-checked-icon" />
      )}
      <PodSection {...describeLastCheck(timestamp, now)}>
        <SectionText component="body" type="body2" style={styles.text} />
      </PodSection>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: spacing.s,
    marginBottom: spacing.xs,
  },
  icon: { marginRight: spacing.s },
  text: { flexShrink: 1 },
}));
