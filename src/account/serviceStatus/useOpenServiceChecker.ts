import { useNavigation } from '@react-navigation/native';
import { components } from 'config/copy/components';
import { ScreenNames } from 'helpers/screens';

const title = components.ragServiceChecker.serviceCheckerWebViewTitle;

export function useOpenServiceChecker(testID: string) {
  const { navigate } = useNavigation();
  return (url: string) => navigate(ScreenNames.WEB_VIEW_MODAL, { title, url, testID });
}
