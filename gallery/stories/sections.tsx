import { AnimatedScrollView, PressableWithAnalytics, StylableSection } from 'design/press';
import { Text } from 'design/text';
import { palette } from 'design/theme';
import { fillArray, noop } from 'helpers/values';

const box = { padding: 24, backgroundColor: palette.grey5 };

export const Pressables = () => (
  <StylableSection name="pressables" style={{ gap: 16 }}>
    <PressableWithAnalytics onPress={noop} style={box} opacity>
      <Text type="body2">Dims while pressed</Text>
    </PressableWithAnalytics>
    <PressableWithAnalytics onPress={noop} style={box} underlayColor={palette.grey20}>
      <Text type="body2">Darkens while pressed</Text>
    </PressableWithAnalytics>
  </StylableSection>
);

export const RisingIntoView = () => (
  <AnimatedScrollView style={{ height: 480 }} tabIndex={0}>
    {fillArray(12, (_, index) => (
      <StylableSection key={index} name="rising" marginTopSize="m" showGutter isAnimated>
        <PressableWithAnalytics onPress={noop} style={[box, { minHeight: 140 }]}>
          <Text type="heading2">Section {index + 1}</Text>
        </PressableWithAnalytics>
      </StylableSection>
    ))}
  </AnimatedScrollView>
);
