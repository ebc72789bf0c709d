import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { ScreenNames } from 'helpers/screens';
import { useRedirect } from '../network/opening/useRedirect';

/**
 * Redirects to the pod flow from its second route name. Links in the content use the flow's main
 * name. If the flow were also rendered under the second name, such a link would open it a second
 * time.
 */
export function ForwardToPodFlow({ navigation }: StackScreenProps<ParamListBase>) {
  useRedirect(() => navigation.replace(ScreenNames.CORV_POD_NAVIGATOR));
  return null;
}
