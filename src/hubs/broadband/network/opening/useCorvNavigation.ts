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
    /** Once for each press: the second half of a double one can arrive before the screen is covered. */
    push(...place: Parameters<Navigation['push']>) {
      if (navigation.isFocused()) navigation.push(...place);
    },
    /** Opens a full-screen page in the Broadband tab, from anywhere. */
    pageNav: (destination: Destination) =>
      navigation.navigate(ScreenNames.CORV_SCREEN_NAVIGATOR, destination),
    modalNav,
    onboardingNav,
    isInOnboarding,
    /** Opens a screen that both flows hold, in the one that the customer is in. */
    nav: (destination: Destination) => (isInOnboarding() ? onboardingNav : modalNav)(destination),
    /** Leaves the whole flow, however many screens it holds. */
    close() {
      const parent = navigation.getParent();
      if (parent) parent.goBack();
      else navigation.pop();
    },
    /** Leaves this one screen in the flow, so that going back leaves the flow. */
    reset: (name: ScreenName, params?: object) =>
      navigation.reset({ index: 0, routes: [{ name, params }] }),
  };
}

export type CorvNavigation = ReturnType<typeof withHomeWifiWays>;

/** The screen's navigation, with the ways into and out of the home Wi-Fi flows. */
export function useCorvNavigation(): CorvNavigation {
  const navigation = useNavigation<Navigation>();
  return useMemo(() => withHomeWifiWays(navigation), [navigation]);
}
