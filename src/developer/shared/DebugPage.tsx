import { ScreenWithHeader } from 'design/frames';
import { GradientText } from 'design/text';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

export const DebugPage = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <ScreenWithHeader goBack spacing="m">
    <View accessible role="heading" aria-level={1}>
      <GradientText
        text={title}
        textType="display2"
        gradientStyle="orvoPrimaryGradient"
        textAlign="center"
        testID="debug"
      />
    </View>
    {children}
  </ScreenWithHeader>
);
