import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';

export const slideFromRight: StackNavigationOptions = TransitionPresets.SlideFromRightIOS;
