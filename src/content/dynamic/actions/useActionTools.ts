import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useOAuth2 } from 'core/session/useOAuth2';
import { useAppSelector } from 'core/store';
import { EN_GB } from 'helpers/locales';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import { useClaimReward } from './useClaimReward';

/**
 * Returns everything that an action's press handler can use. `modal` is true if the action is shown
 * in a modal.
 */
export function useActionTools(modal?: boolean) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { pushUserToBrowser } = usePushUserToBrowser();
  const isBritish = useAppSelector(({ user }) => user.locale === EN_GB);
  const { logout } = useOAuth2();
  const claims = useClaimReward();
  return { navigation, pushUserToBrowser, ...claims, logout, isBritish, modal };
}

export type ActionTools = ReturnType<typeof useActionTools>;
