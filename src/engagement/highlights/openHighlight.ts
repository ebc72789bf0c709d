import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';

/** Opens a highlight's sheet above the tabs. */
export const openHighlight = (
  navigation: { dispatch(action: NavigationAction): void },
  oneTimeHighlightPodKey: string,
) =>
  navigation.dispatch(
    CommonActions.navigate(ScreenNames.DYNAMIC_HEIGHT_MODAL_NAVIGATOR, {
      screen: ScreenNames.ONE_TIME_HIGHLIGHT_BOTTOM_SHEET,
      params: { oneTimeHighlightPodKey },
    }),
  );
