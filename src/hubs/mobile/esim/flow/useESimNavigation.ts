import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { type ScreenName, toDestination } from 'design/navigation';

export function useESimNavigation() {
  const navigation = useNavigation();
  return {
    /**
     * Opens a screen. If it is already in the back stack, goes back to it instead of adding it
     * again.
     */
    open: (screen: ScreenName, params?: object) =>
      navigation.navigate(...toDestination(screen, params), { pop: true }),
    /** Opens a screen on top of the flow, even if the flow was opened from the same screen. */
    openAbove: (screen: ScreenName, params: object) =>
      navigation.navigate(...toDestination(screen, params)),
    goBack: () => navigation.goBack(),
    isFocused: () => navigation.isFocused(),
    /**
     * Closes only the flow, even if another screen is on top of it. A no-op once the flow is
     * closed.
     */
    closeFlow() {
      const flow = navigation.getParent();
      flow?.dispatch({ ...CommonActions.goBack(), target: flow.getState().key });
    },
    replaceFlow: (screen: ScreenName, params: object) =>
      navigation.getParent()?.dispatch(StackActions.replace(screen, params)),
  };
}
