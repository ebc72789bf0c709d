import { alerts } from 'config/copy/alerts';
import { showAlert } from 'platform/alert';
import { openInBrowser } from 'platform/systemBrowser';

/** A tablet has no dialler, and a phone may have its browser switched off. */
export const leaveForBrowser = (url: string) =>
  openInBrowser(url).catch(() => showAlert(alerts.pushUserToBrowser.errorMessage));
