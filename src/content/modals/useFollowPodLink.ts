import { useNavigation } from '@react-navigation/native';
import { ValidAppActions } from 'webPages/actions/urlAction';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import { getBooleanValueOrUndefined, type PodModalParams } from './podModalParams';

export type FollowLink = (url?: string) => void;

/** Returns the default handler for links in modals whose content comes from a pod. */
export function useFollowPodLink({ pod = '', closeParent }: PodModalParams): FollowLink {
  const navigation = useNavigation();
  const handleAction = useKOVAURLHandler();

  return (url) => {
    if (!url) return;
    if (getBooleanValueOrUndefined(closeParent)) navigation.getParent()?.goBack();
    handleAction({ id: pod, type: ValidAppActions.OPEN_IN_APP, url });
  };
}
