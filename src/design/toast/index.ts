export { showToast } from './showToast';
export { ToastNotificationProvider } from './ToastNotificationProvider';
