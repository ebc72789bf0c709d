import { useNavigation } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';
import type { WebPageParams } from './webPageParams';

type Page = Pick<
  WebPageParams,
  'title' | 'url' | 'testID' | 'enableOrvoAssistant' | 'enableGsmSessionId' | 'showLoadingAnimation'
>;

export function useWebview() {
  const navigation = useNavigation();

  /** Returns a press handler that opens a web page in a modal. */
  const generateWebviewNavigation =
    ({
      title,
      url,
      testID,
      enableOrvoAssistant = false,
      enableGsmSessionId = false,
      showLoadingAnimation = false,
    }: Page) =>
    () =>
      navigation.navigate(ScreenNames.WEB_VIEW_MODAL, {
        title,
        url,
        testID,
        enableOrvoAssistant,
        enableGsmSessionId,
        showLoadingAnimation,
      });

  return { generateWebviewNavigation };
}
