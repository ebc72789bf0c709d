import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';

/**
 * Slides a modal up from the bottom. The modal fills the window on all phones, because the
 * keyboard's height is measured from the bottom of the window.
 */
export const slideFromBottom: StackNavigationOptions = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  presentation: 'modal',
  gestureEnabled: false,
};
