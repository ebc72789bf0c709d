import { ThemedIcon, TickInCircle } from 'design/icons';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { screens, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { StepButtons } from '../StepButtons';
import { Banner } from './Banner';
import { ForwardButton } from './ForwardButton';
import type { HubOnboardingStepProps } from './stepProps';
import { TrackedStep } from './TrackedStep';

/** Renders a picture and a list of tips. */
export function TextList(step: HubOnboardingStepProps) {
  const styles = useThemedStyles(createStyles);

  return (
    <View style={styles.list} testID="text-list">
      <Banner image={step.images[0]} testID="text-list-image" />
      {step.additionalInfo.map(({ text, uid }) => (
        <View key={`bullet-point-${uid}`} style={styles.point}>
          <ThemedIcon Icon={TickInCircle} size={24} />
          <Text type="body2" style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
      <TrackedStep
        screen={screens.hubOnboardingPlacementTips}
        section={sections.strongestSignalTips}
      >
        <StepButtons>
          <ForwardButton {...step} testID="text-list-cta" />
        </StepButtons>
      </TrackedStep>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  list: { flexGrow: 1, gap: spacing.l },
  point: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  text: { flex: 1 },
}));
