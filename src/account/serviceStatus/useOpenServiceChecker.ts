import { useNavigation } from '@react-navigation/native';
import { components } from 'config/copy/components';
import { ScreenNames } from 'helpers/screens';

const title = components.ragServiceChecker.serviceCheckerWebViewTitle;

type Modal = typeof ScreenNames.WEB_VIEW_MODAL | typeof ScreenNames.CORV_WEB_VIEW_MODAL;

export function useOpenServiceChecker(testID: string, modal: Modal = ScreenNames.WEB_VIEW_MODAL) {
  const { navigate } = useNavigation();
  return (url: string) => navigate(modal, { title, url, testID });
}
