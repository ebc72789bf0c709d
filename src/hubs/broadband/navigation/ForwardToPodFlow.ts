import { CommonActions, type ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useRedirect } from 'design/navigation/useRedirect';
import { ScreenNames } from 'helpers/screens';

/**
 * Redirects to the pod flow from its second route name. Links in the content use the flow's main
 * name. If the flow were also rendered under the second name, such a link would open it a second
 * time. Keeps the link's path, with which the flow opens again after a sign-in.
 */
export function ForwardToPodFlow({ navigation, route }: StackScreenProps<ParamListBase>) {
  useRedirect(() => {
    const flow = { ...route, name: ScreenNames.CORV_POD_NAVIGATOR };
    navigation.dispatch(({ routes, ...state }) =>
      CommonActions.reset({
        ...state,
        routes: routes.map((it) => (it.key === route.key ? flow : it)),
      }),
    );
  });
  return null;
}
