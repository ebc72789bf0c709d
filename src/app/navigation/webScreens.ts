import { loadScreen } from 'design/navigation';

// Both screens are used in several stacks, under different route names.
export const WebViewModal = loadScreen(
  () => import('webPages/screens/webViewModalScript'),
  'WebViewModal',
);
export const DynamicWebViewScreen = loadScreen(
  () => import('webPages/screens/DynamicWebViewScreen'),
  'DynamicWebViewScreen',
);
