import { useNavigation } from '@react-navigation/native';
import { productTileModal } from 'config/copy/account';
import { ScreenNames } from 'helpers/screens';
import { useCallback } from 'react';

/** Gives what opens the site's page on which the package is changed. */
export function useChangePackage() {
  const { navigate } = useNavigation();
  return useCallback(
    (url: string) =>
      navigate(ScreenNames.WEB_VIEW_MODAL, {
        title: productTileModal.title,
        url,
        testID: 'change-my-package-web-view',
      }),
    [navigate],
  );
}
