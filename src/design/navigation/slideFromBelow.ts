import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';

/** Fills the window on every phone, so that the keyboard is measured from its lower edge. */
export const slideFromBelow: StackNavigationOptions = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  presentation: 'modal',
  gestureEnabled: false,
};
