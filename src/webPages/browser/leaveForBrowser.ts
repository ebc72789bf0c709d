import { alerts } from 'config/copy/alerts';
import { showAlert } from 'platform/alert';
import { openInBrowser } from 'platform/systemBrowser';

/**
 * Opens an address outside the app. Shows an error if nothing can open it. For example, tablets
 * have no dialler, and a phone's browser may be disabled.
 */
export const leaveForBrowser = (url: string) =>
  openInBrowser(url).catch(() => showAlert(alerts.pushUserToBrowser.errorMessage));
