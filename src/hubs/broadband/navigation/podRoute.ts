import { loadScreen, type Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

/** Shared, because the pod flow opens from the Broadband tab and from a link. */
export const podRoute: Route = {
  name: ScreenNames.CORV_POD_NAVIGATOR,
  component: loadScreen(() => import('./CorvPodNavigator'), 'CorvPodNavigator'),
  options: { presentation: 'modal' },
};
