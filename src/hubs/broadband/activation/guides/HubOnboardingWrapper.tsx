import { ProgressBar, useDefaultProgressBarAnimation } from 'design/progress';
import { GradientText, Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { HubOnboardingStepProgress } from './data/step';

type Props = PropsWithChildren<{
  heading: string;
  description?: string;
  step?: HubOnboardingStepProgress;
}>;

/** The layout of every installation screen. */
export function HubOnboardingWrapper({ heading, description, step, children }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.frame}>
      {step && <Progress {...step} label={heading} />}
      <GradientText
        text={heading}
        textType="heading2"
        gradientStyle="bbPrimaryGradient"
        textAlign="center"
        bold
        testID="heading-text"
      />
      {!!description && (
        <Text type="screenHeading" bold center testID="description-text">
          {description}
        </Text>
      )}
      {children}
    </View>
  );
}

function Progress({ current, maximum, label }: HubOnboardingStepProgress & { label: string }) {
  const width = useDefaultProgressBarAnimation({ currentProgress: current, total: maximum });
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuenow={current}
      aria-valuemax={maximum}
    >
      <ProgressBar width={width} />
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  frame: {
    flexGrow: 1,
    gap: spacing.m,
    paddingTop: spacing.s,
    paddingBottom: spacing.l,
    paddingHorizontal: spacing.l,
    backgroundColor: colors.mainBackground,
  },
}));
