import { StackActions, useNavigation } from '@react-navigation/native';
import type { ScreenName } from 'design/navigation';

export function useESimNavigation() {
  const navigation = useNavigation();
  return {
    /** Returns to a page of the flow that is open already, so that they do not pile up. */
    open: (screen: ScreenName, params?: object) =>
      navigation.navigate<string>(screen, params, { pop: true }),
    goBack: () => navigation.goBack(),
    closeFlow: () => navigation.getParent()?.goBack(),
    replaceFlow: (screen: ScreenName, params: object) =>
      navigation.getParent()?.dispatch(StackActions.replace(screen, params)),
  };
}
