import { useNavigation, useRoute } from '@react-navigation/native';
import { ScreenFrame, type ScreenFrameProps } from 'design/frames/ScreenFrame';

/** Takes the place of a screen that cannot be shown. Customers can still go back. */
export function FailedScreen(props: Pick<ScreenFrameProps, 'isLoading' | 'retry' | 'children'>) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { type, routes } = navigation.getState() ?? {};
  // Customers leave a hub through the tab bar, and there is nothing below the tabs themselves.
  const isLowest =
    type === 'tab' ||
    (routes?.[0]?.key === key && navigation.getParent()?.getState()?.type !== 'stack');
  const goBack = !isLowest && navigation.canGoBack();
  return <ScreenFrame {...props} header={{ goBack }} isError={!props.children} />;
}
