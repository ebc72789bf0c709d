import { ProgressBar, ProgressCard, useDefaultProgressBarAnimation } from 'design/progress';
import { Text } from 'design/text';
import { noop } from 'helpers/values';
import { useState } from 'react';
import { View } from 'react-native';

const list = { gap: 24 };

export const OnboardingCard = () => (
  <ProgressCard
    heading="Get the best from your WiFi"
    subHeading="2/4 steps done"
    body="Next, tell us who uses which device, so that you can pause them together."
    cta="Continue"
    progress={{ current: 2, maximum: 4 }}
    onPress={noop}
    onClose={noop}
  />
);

export const Bars = () => (
  <View style={list}>
    {(['0%', '2%', '50%', '100%'] as const).map((width) => (
      <ProgressBar key={width} width={width} />
    ))}
    {(['0%', '10%', '50%', '100%'] as const).map((width) => (
      <ProgressBar key={width} width={width} gradient="orvoPrimaryGradient" />
    ))}
  </View>
);

export const Growing = () => {
  const [step, setStep] = useState(1);
  const width = useDefaultProgressBarAnimation({ currentProgress: step, total: 4, animate: true });
  return (
    <View style={list}>
      <ProgressBar width={width} gradient="bbPrimaryGradient" />
      <Text type="link" onPress={() => setStep((step + 1) % 5)}>
        Next step
      </Text>
    </View>
  );
};
