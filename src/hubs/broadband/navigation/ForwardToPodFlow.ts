import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { ScreenNames } from 'helpers/screens';
import { useRedirect } from '../network/opening/useRedirect';

/** The editors' links know the pod flow by one name: under a second, they would open it twice. */
export function ForwardToPodFlow({ navigation }: StackScreenProps<ParamListBase>) {
  useRedirect(() => navigation.replace(ScreenNames.CORV_POD_NAVIGATOR));
  return null;
}
