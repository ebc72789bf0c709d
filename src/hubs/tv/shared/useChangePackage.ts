import { useNavigation } from '@react-navigation/native';
import { productTileModal } from 'config/copy/account';
import { ScreenNames } from 'helpers/screens';
import { useCallback } from 'react';

/** Returns a function that opens the website's page for changing the package. */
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
