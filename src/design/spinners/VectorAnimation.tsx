import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

/** An animation in the Lottie format. */
export type VectorDocument = AnimationObject;

export type VectorAnimationProps = {
  source: VectorDocument;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Plays a Lottie animation in a loop. */
export const VectorAnimation = (props: VectorAnimationProps) => (
  <LottieView {...props} autoPlay loop />
);
