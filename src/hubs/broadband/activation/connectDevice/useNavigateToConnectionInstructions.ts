import type { ContentCta } from 'core/content';
import { ScreenNames } from 'helpers/screens';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { useCorvNavigation } from '../../network/opening';

export function useNavigateToConnectionInstructions() {
  const { navigate, push, modalNav, isInOnboarding } = useCorvNavigation();
  return {
    navigateToWebview: ({ text: title = '', url = '' }: ContentCta) =>
      navigate(ScreenNames.CORV_WEB_VIEW_MODAL, {
        title,
        url,
        testID: `webview-${toAnalyticsElement(title)}`,
      }),
    navigateToModal(variant: string) {
      const page = { screen: ScreenNames.CORV_CONNECTION_INSTRUCTIONS, params: { variant } };
      // The set-up may be inside a home Wi-Fi flow. In the same flow, the cross of the instructions
      // would also close the set-up.
      if (isInOnboarding()) push(ScreenNames.CORV_MODAL_NAVIGATOR, page);
      else modalNav(page);
    },
  };
}
