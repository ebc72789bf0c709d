import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { ScreenNames } from 'helpers/screens';
import { useRedirect } from '../network/opening/useRedirect';

/**
 * Redirects from a second route name to the pod flow. Links in the content use the flow's own name,
 * so rendering the flow under the second name would let them open it twice.
 */
export function ForwardToPodFlow({ navigation }: StackScreenProps<ParamListBase>) {
  useRedirect(() => navigation.replace(ScreenNames.CORV_POD_NAVIGATOR));
  return null;
}
