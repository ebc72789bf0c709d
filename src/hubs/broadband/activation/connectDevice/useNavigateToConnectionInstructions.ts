import type { ContentCta } from 'core/content';
import { ScreenNames } from 'helpers/screens';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { useCorvNavigation } from '../../network/opening';

export function useNavigateToConnectionInstructions() {
  const { navigate, modalNav } = useCorvNavigation();
  return {
    navigateToWebview: ({ text: title = '', url = '' }: ContentCta) =>
      navigate(ScreenNames.CORV_WEB_VIEW_MODAL, {
        title,
        url,
        testID: `webview-${toAnalyticsElement(title)}`,
      }),
    navigateToModal: (variant: string) =>
      modalNav({ screen: ScreenNames.CORV_CONNECTION_INSTRUCTIONS, params: { variant } }),
  };
}
