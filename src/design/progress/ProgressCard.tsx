import { Button, IconCTA } from 'design/buttons';
import { Cross } from 'design/icons';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { ProgressBar } from './ProgressBar';
import { useDefaultProgressBarAnimation } from './useDefaultProgressBarAnimation';

type Props = {
  heading: string;
  subHeading: string;
  body: string;
  /** If missing, the card has no button. */
  cta?: string;
  /** The number of completed steps and the total. */
  progress: { current: number; maximum: number };
  onPress: () => void;
  onClose: () => void;
};

/** Shows the customer's progress through a task, and a button to continue it. */
export function ProgressCard({
  heading,
  subHeading,
  body,
  cta,
  progress,
  onPress,
  onClose,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const width = useDefaultProgressBarAnimation({
    currentProgress: progress.current,
    total: progress.maximum,
  });

  return (
    <View>
      <View style={styles.top}>
        <Text type="display6" bold style={styles.heading}>
          {heading}
        </Text>
        <IconCTA
          icon={Cross}
          onPress={onClose}
          accessibilityLabel="Dismiss"
          analyticsElement={elements.close}
          testID="progress-card-close"
        />
      </View>
      <Text type="screenSubHeading" style={styles.subHeading}>
        {subHeading}
      </Text>
      <View style={styles.progress}>
        <Text type="body2" style={styles.body}>
          {body}
        </Text>
        <ProgressBar width={width} foregroundStyle={styles.done} backgroundStyle={styles.track} />
      </View>
      {cta !== undefined && (
        <Button
          text={cta}
          type="secondary"
          onPress={onPress}
          containerStyle={styles.button}
          analyticsElement={elements.continue}
          testID="progress-card-cta"
        />
      )}
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  top: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.m,
    marginBottom: spacing.s,
  },
  heading: { flexShrink: 1 },
  subHeading: { marginBottom: spacing.m },
  progress: { marginBottom: spacing.m },
  body: { marginBottom: spacing.s },
  done: { backgroundColor: colors.environmentalDark },
  track: { backgroundColor: colors.translucent20EnvironmentalDark },
  button: { marginHorizontal: 0 },
}));
