import { CmsSimpleContentModal } from 'content/modals/information/CmsSimpleContentModal';
import { CmsSimpleContentSuccessModal } from 'content/modals/success/CmsSimpleContentSuccessModal';
import { CmsSimpleContentTaskListModal } from 'content/modals/taskList/CmsSimpleContentTaskListModal';
import { type Route, RouteStack } from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { WebViewModal } from './webScreens';

// The first modal opens if no screen is given.
const modals: Route[] = [
  { name: ScreenNames.CMS_SIMPLE_CONTENT_MODAL, component: CmsSimpleContentModal },
  { name: ScreenNames.CMS_SIMPLE_CONTENT_SUCCESS_MODAL, component: CmsSimpleContentSuccessModal },
  { name: ScreenNames.CMS_SIMPLE_CONTENT_WEBVIEW_MODAL, component: WebViewModal },
  { name: ScreenNames.CMS_SIMPLE_CONTENT_TASKLIST_MODAL, component: CmsSimpleContentTaskListModal },
];

/** Modals that editors write and link to each other. */
export const CmsSimpleContentModalNavigator = () => (
  <RouteStack routes={modals} screenOptions={slideFromRight} />
);
