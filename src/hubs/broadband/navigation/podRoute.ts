import { loadScreen, type Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

/** The pod flow opens from a pod's page in the Broadband tab, and from a link. */
export const podRoute: Route = {
  name: ScreenNames.CORV_POD_NAVIGATOR,
  component: loadScreen(() => import('./CorvPodNavigator'), 'CorvPodNavigator'),
  options: { presentation: 'modal' },
};
