import type { QueryClient } from '@tanstack/react-query';
import { alerts } from 'config/copy/alerts';
import { KovaRemoteConfig, readNames } from 'config/remote';
import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { showAlert } from 'platform/alert';
import { device } from 'platform/device';
import { openInBrowser } from 'platform/systemBrowser';
import { refetchOnReturn } from 'webPages/browser/refetchOnReturn';

const texts = alerts.pushUserToBrowser;

const askToLeave = () =>
  new Promise<boolean>((answer) =>
    showAlert(texts.title, undefined, [
      { text: texts.continueModalText, onPress: () => answer(true) },
      { text: texts.cancelModalText, style: 'cancel', onPress: () => answer(false) },
    ]),
  );

/**
 * Opens a link from the chat in the phone's browser or in another app. Rejects if the operator does
 * not allow the link's scheme.
 */
export async function openChatLink(address: string, queryClient: QueryClient) {
  const url = getUrlOrUndefinedFromString(address);
  const schemes = ['http:', 'https:', ...readNames(KovaRemoteConfig.ALLOWED_SCHEMES)];
  if (!url || !schemes.includes(url.protocol))
    throw new Error('Links with this scheme are not allowed');
  if (device.os !== 'android' && !(await askToLeave())) return;
  refetchOnReturn(queryClient, url.href);
  await openInBrowser(url.href);
}
