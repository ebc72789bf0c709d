import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ScreenName } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { useMemo } from 'react';

type Navigation = StackNavigationProp<ParamListBase>;
type Destination = { screen: ScreenName; params?: object };

function withHomeWifiWays(navigation: Navigation) {
  const into = (navigator: string) => (destination: Destination) =>
    navigation.navigate(navigator, destination);
  const modalNav = into(ScreenNames.CORV_MODAL_NAVIGATOR);
  const onboardingNav = into(ScreenNames.CORV_ONBOARDING_NAVIGATOR);

  function isInOnboarding() {
    const routes = navigation.getParent()?.getState()?.routes ?? [];
    return routes.some(({ name }) => name === ScreenNames.CORV_ONBOARDING_NAVIGATOR);
  }

  return {
    ...navigation,
    /** Ignores a second press, which can arrive before the new screen is open. */
    push(...place: Parameters<Navigation['push']>) {
      if (navigation.isFocused()) navigation.push(...place);
    },
    /** Opens a full-screen page of the Broadband tab, from anywhere in the app. */
    pageNav: (destination: Destination) =>
      navigation.navigate(ScreenNames.CORV_SCREEN_NAVIGATOR, destination),
    modalNav,
    onboardingNav,
    isInOnboarding,
    /** Opens a screen that exists in both flows, in the flow that is currently open. */
    nav: (destination: Destination) => (isInOnboarding() ? onboardingNav : modalNav)(destination),
    /** Closes the whole flow with all its screens. */
    close() {
      const parent = navigation.getParent();
      if (parent) parent.goBack();
      else navigation.pop();
    },
    /** Replaces all screens of the flow with this one, so that going back closes the flow. */
    reset: (name: ScreenName, params?: object) =>
      navigation.reset({ index: 0, routes: [{ name, params }] }),
  };
}

export type CorvNavigation = ReturnType<typeof withHomeWifiWays>;

/** Returns the screen's navigation, with functions that open and close the home Wi-Fi flows. */
export function useCorvNavigation(): CorvNavigation {
  const navigation = useNavigation<Navigation>();
  return useMemo(() => withHomeWifiWays(navigation), [navigation]);
}
