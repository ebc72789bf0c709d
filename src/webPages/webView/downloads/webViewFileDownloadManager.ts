import { errors } from 'config/copy/errors';
import { getSignInSignal } from 'core/session/currentSignIn';
import { EventAction } from 'helpers/events';
import { showAlert } from 'platform/alert';
import { downloads } from 'platform/downloads';
import { shareSheet } from 'platform/shareSheet';
import { Platform } from 'react-native';
import { redactAddress } from 'telemetry/redaction/redactAddress';
import type { Report } from '../tracking/useReport';

export const BAD_REQUEST = 400;

/**
 * Downloads a file on iOS, where the customer then chooses where to save it. Android and browsers
 * save files by themselves.
 */
export async function webViewFileDownloadManager(
  url: string,
  headers: Record<string, string> | undefined,
  report: Report,
) {
  report(EventAction.WEBVIEW_DOWNLOAD, { fileDownloadEvent: redactAddress(url) });
  if (Platform.OS !== 'ios') return;
  const signIn = getSignInSignal();
  try {
    // An encoded slash could move the file out of its folder.
    const name = `${new URL(url).pathname.split('/').at(-1)?.replace(/%2f/gi, '_')}.pdf`;
    const { status, file } = await downloads.save({ url, name, headers });
    if (signIn.aborted) await downloads.clear();
    else if (status < BAD_REQUEST) await shareSheet.shareFile(file);
  } catch {
    showAlert(errors.title, errors.failedFileDownload);
  }
}
