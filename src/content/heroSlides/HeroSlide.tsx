import { PressableWithAnalytics } from 'design/press';
import { labelOnPhones } from 'design/text';
import type { PropsWithChildren } from 'react';
import { Platform, View } from 'react-native';
import { HeroSlideBody, type HeroSlideProps } from './HeroSlideBody';

const fullHeight = { flexGrow: 1 };

/**
 * Renders a slide. A slide with a link is one large button. A slide with a video is not, because
 * the video contains a button of its own.
 */
export function HeroSlide(slide: HeroSlideProps) {
  const { videoUrl, onPress, accessibilityLabel, analyticsElement } = slide;
  const isPressable = !videoUrl && !!onPress;
  const body = (
    <HeroSlideBody {...slide} isCtaButtonAccessible={!isPressable} testID="hero-slide-body" />
  );

  return isPressable ? (
    <HeroSlidePressable
      {...{ analyticsElement, onPress }}
      accessibilityLabel={labelOnPhones(accessibilityLabel)}
    >
      {body}
    </HeroSlidePressable>
  ) : (
    <HeroSlideStatic accessibilityLabel={accessibilityLabel} hasAccessibleChildren={!!videoUrl}>
      {body}
    </HeroSlideStatic>
  );
}

type WrapperProps<Name extends keyof HeroSlideProps> = PropsWithChildren<
  Pick<HeroSlideProps, Name>
>;

const HeroSlidePressable = (
  press: WrapperProps<'accessibilityLabel' | 'analyticsElement' | 'onPress'>,
) => (
  <PressableWithAnalytics
    {...press}
    accessibilityRole="button"
    style={fullHeight}
    testID="hero-slide-pressable"
  />
);

const HeroSlideStatic = ({
  hasAccessibleChildren,
  ...block
}: WrapperProps<'accessibilityLabel'> & { hasAccessibleChildren: boolean }) => (
  <View
    {...block}
    accessible={!hasAccessibleChildren}
    // Browsers only read out the label of an element that has a role.
    role={Platform.OS === 'web' ? 'group' : undefined}
    style={fullHeight}
    testID="hero-slide-static"
  />
);
