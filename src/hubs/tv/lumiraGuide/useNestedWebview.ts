import { useNavigation } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';

/** Returns a function that opens a web page on top of the guide. */
export function useNestedWebview() {
  const { navigate } = useNavigation();
  return (url: string, title: string, testID: string) =>
    navigate(ScreenNames.MODAL_NAVIGATOR, {
      screen: ScreenNames.NESTED_WEB_VIEW_MODAL,
      params: { title, url, testID },
    });
}
