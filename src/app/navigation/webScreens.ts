import { loadScreen } from 'design/navigation';

// Both screens are used in several stacks, under different route names.
export const WebViewModal = loadScreen(
  () => import('web/screens/webViewModalScript'),
  'WebViewModal',
);
export const DynamicWebViewScreen = loadScreen(
  () => import('web/screens/DynamicWebViewScreen'),
  'DynamicWebViewScreen',
);
