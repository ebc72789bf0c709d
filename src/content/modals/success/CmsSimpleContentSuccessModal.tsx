import { StackActions, useNavigation } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';
import { navigateTo } from 'webPages/links/screensInTabs';
import { CmsSuccessModal, type CmsSuccessModalProps } from './CmsSuccessModal';

const goHome = () =>
  navigateTo(ScreenNames.HOME_NAVIGATOR, {
    screen: ScreenNames.HOME_SCREEN,
    params: { shouldRefreshUserData: true },
  });

/**
 * Renders the last screen of a flow. The button returns to the checklist if it is in the back
 * stack, and otherwise opens the home screen.
 */
export function CmsSimpleContentSuccessModal({ route }: Pick<CmsSuccessModalProps, 'route'>) {
  const navigation = useNavigation();

  function leave() {
    const { routes = [], index = 0 } = navigation.getState() ?? {};
    const checklist = routes.findIndex(
      ({ name }) => name === ScreenNames.CMS_SIMPLE_CONTENT_TASKLIST_MODAL,
    );
    navigation.dispatch(checklist < 0 ? goHome() : StackActions.pop(index - checklist));
  }

  return <CmsSuccessModal route={route} onPress={leave} />;
}
