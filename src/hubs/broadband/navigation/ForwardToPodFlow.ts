import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useRedirect } from 'design/navigation/useRedirect';
import { ScreenNames } from 'helpers/screens';

/**
 * Redirects to the pod flow from its second route name. Links in the content use the flow's main
 * name. If the flow were also rendered under the second name, such a link would open it a second
 * time.
 */
export function ForwardToPodFlow({ navigation }: StackScreenProps<ParamListBase>) {
  useRedirect(() => navigation.replace(ScreenNames.CORV_POD_NAVIGATOR));
  return null;
}
