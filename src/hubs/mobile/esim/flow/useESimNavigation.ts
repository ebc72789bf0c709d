import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { type ScreenName, toDestination } from 'design/navigation';

export function useESimNavigation() {
  const navigation = useNavigation();
  return {
    /** Returns to a page of the flow that is open already, so that they do not pile up. */
    open: (screen: ScreenName, params?: object) =>
      navigation.navigate(...toDestination(screen, params), { pop: true }),
    goBack: () => navigation.goBack(),
    /** Only the flow, whatever lies above it; and nothing once it has been closed. */
    closeFlow() {
      const flow = navigation.getParent();
      flow?.dispatch({ ...CommonActions.goBack(), target: flow.getState().key });
    },
    replaceFlow: (screen: ScreenName, params: object) =>
      navigation.getParent()?.dispatch(StackActions.replace(screen, params)),
  };
}
