import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

/** A drawing that moves, in the format of Lottie. */
export type VectorDocument = AnimationObject;

export type VectorAnimationProps = {
  source: VectorDocument;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Plays without end. */
export const VectorAnimation = (props: VectorAnimationProps) => (
  <LottieView {...props} autoPlay loop />
);
