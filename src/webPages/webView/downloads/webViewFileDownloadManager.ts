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
 * When each unfinished download started, by address. The page does not show that a file is loading, so
 * customers press again. Each press would open another share sheet above the first.
 */
const startTimes = new Map<string, number>();
/** Milliseconds. After this time, a press downloads the file again, because the first may never arrive. */
const LONGEST_DOWNLOAD = 30_000;

const isLoading = (url: string) => Date.now() - (startTimes.get(url) ?? 0) < LONGEST_DOWNLOAD;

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
  if (Platform.OS !== 'ios' || isLoading(url)) return;
  const signIn = getSignInSignal();
  startTimes.set(url, Date.now());
  try {
    // An encoded slash could move the file out of its folder.
    const name = `${new URL(url).pathname.split('/').at(-1)?.replace(/%2f/gi, '_')}.pdf`;
    const { status, file } = await downloads.save({ url, name, headers });
    if (signIn.aborted) await downloads.clear();
    else if (status < BAD_REQUEST) await shareSheet.shareFile(file);
  } catch {
    showAlert(errors.title, errors.failedFileDownload);
  } finally {
    startTimes.delete(url);
  }
}
