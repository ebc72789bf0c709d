import { loadScreen } from 'design/navigation';

// Each stands in several stacks, under several names.
export const WebViewModal = loadScreen(
  () => import('web/screens/webViewModalScript'),
  'WebViewModal',
);
export const DynamicWebViewScreen = loadScreen(
  () => import('web/screens/DynamicWebViewScreen'),
  'DynamicWebViewScreen',
);
