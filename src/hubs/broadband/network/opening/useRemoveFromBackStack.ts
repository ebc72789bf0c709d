import {
  CommonActions,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * Removes the current page from the back stack as soon as another page covers it, because what the
 * page shows has been deleted or no longer applies.
 */
export function useRemoveFromBackStack(isGone: boolean) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isCovered = useNavigationState(({ routes }) => routes.at(-1)?.key !== key);

  useEffect(() => {
    if (!isGone || !isCovered) return;
    navigation.dispatch((state) => {
      const routes = state.routes.filter((route) => route.key !== key);
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  }, [isGone, isCovered, navigation, key]);
}
