import { loadScreen } from 'design/navigation';

// Each stands in several stacks, under several names.
export const WebViewModal = loadScreen(() => import('web/screens/WebViewModal'), 'WebViewModal');
export const DynamicWebViewScreen = loadScreen(
  () => import('web/screens/DynamicWebViewScreen'),
  'DynamicWebViewScreen',
);
