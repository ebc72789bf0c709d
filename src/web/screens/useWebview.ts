import { useNavigation } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';
import type { WebPageParams } from './webPageParams';

type Page = Pick<
  WebPageParams,
  'title' | 'url' | 'testID' | 'enableOrvoAssistant' | 'enableGsmSessionId' | 'showLoadingAnimation'
>;

export function useWebview() {
  const navigation = useNavigation();

  /** Makes what a button does to open this page in a modal. */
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
