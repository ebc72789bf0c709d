import { CommonActions, type NavigationAction } from '@react-navigation/native';
import type { HighlightHub } from 'config/remote';
import { ScreenNames } from 'helpers/screens';

/** Opens a highlight's sheet on top of the tabs. */
export const openHighlight = (
  navigation: { dispatch(action: NavigationAction): void },
  oneTimeHighlightPodKey: string,
  originHub?: HighlightHub,
) =>
  navigation.dispatch(
    CommonActions.navigate(ScreenNames.DYNAMIC_HEIGHT_MODAL_NAVIGATOR, {
      screen: ScreenNames.ONE_TIME_HIGHLIGHT_BOTTOM_SHEET,
      params: { oneTimeHighlightPodKey, originHub },
    }),
  );
