import { loadScreen, type Route, RouteStack } from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { CustomerGuidanceModalScreen } from './CustomerGuidanceModalScreen';

const modals: Route[] = [
  { name: ScreenNames.CUSTOMER_GUIDANCE_MODAL, component: CustomerGuidanceModalScreen },
  {
    name: ScreenNames.CUSTOMER_GUIDANCE_WEB_VIEW_MODAL,
    component: loadScreen(
      () => import('./CustomerGuidanceWebViewModal'),
      'CustomerGuidanceWebViewModal',
    ),
  },
];

/** The modal that explains an update, and the web page that one of its buttons may open. */
export const CustomerGuidanceNavigator = () => (
  <RouteStack routes={modals} screenOptions={{ ...slideFromRight, presentation: 'modal' }} />
);
