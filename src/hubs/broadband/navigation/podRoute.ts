import { loadScreen, type Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

/** Shared, because the flow for Wi-Fi pods opens from the Broadband tab and from a link. */
export const podRoute: Route = {
  name: ScreenNames.CORV_POD_NAVIGATOR,
  component: loadScreen(() => import('./CorvPodNavigator'), 'CorvPodNavigator'),
  options: { presentation: 'modal' },
};
