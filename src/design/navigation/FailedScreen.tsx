import { useNavigation, useRoute } from '@react-navigation/native';
import { ScreenFrame, type ScreenFrameProps } from 'design/frames/ScreenFrame';

/** Takes the place of a screen that cannot be shown. Customers can still go back. */
export function FailedScreen(props: Pick<ScreenFrameProps, 'isLoading' | 'error' | 'retry'>) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { type, routes } = navigation.getState() ?? {};
  // Hubs need no back button, because customers leave them through the tab bar.
  const isFirstInTab =
    routes?.[0]?.key === key && navigation.getParent()?.getState()?.type === 'tab';
  const goBack = type !== 'tab' && !isFirstInTab && navigation.canGoBack();
  return <ScreenFrame {...props} header={{ goBack }} isError />;
}
