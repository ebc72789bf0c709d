import { CommonActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { ScreenName } from 'design/navigation';
import { useCallback, useRef, useState } from 'react';
import { useBackButton } from './useBackButton';

type Destination = { name: ScreenName; params: object };

/** Opens the next sheet or goes back, after the current sheet has finished its animation. */
export function useDynamicHeightModalNavigationController() {
  const navigation = useNavigation();
  const previousHeight = useRef(0);
  const [departure, setDeparture] = useState<Destination | 'back'>();
  const depart = useCallback(
    (next: Destination | 'back') => setDeparture((first) => first ?? next),
    [],
  );

  const goBackWithAnimation = useCallback(() => {
    depart('back');
    return true;
  }, [depart]);

  useBackButton(goBackWithAnimation);
  useFocusEffect(
    useCallback(() => {
      // If another screen opens above the sheet before the animation ends, cancel the navigation.
      return () => setDeparture(undefined);
    }, []),
  );

  const destination = departure === 'back' ? undefined : departure;
  return {
    shouldFadeOut: destination !== undefined,
    shouldResizeToPrevious: departure === 'back',
    onLayout(panelHeight: number) {
      previousHeight.current = panelHeight;
    },
    onFadeOutEnd() {
      setDeparture(undefined);
      if (!destination) return;
      navigation.dispatch(CommonActions.navigate(destination.name, destination.params));
    },
    onHeightRevertEnd: navigation.goBack,
    navigateWithAnimation: (name: ScreenName, params?: object) =>
      depart({ name, params: { ...params, previousHeight: previousHeight.current } }),
    goBackWithAnimation,
  };
}
