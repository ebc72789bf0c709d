import { useNavigation } from '@react-navigation/native';
import { KovaEnvironmentVariables } from 'config/settings';
import { ScreenNames } from 'helpers/screens';
import { getExitDialogTexts } from 'webPages/actions/getExitDialogTexts';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import type { Journey } from '../dynamicContent';

/**
 * Returns the content and the press handler of a journey's tile. If the journey has several links,
 * one that opens in the app takes precedence over one that opens in the browser.
 */
export function useKOVAV2JourneyTile(journey?: Journey | null) {
  const { navigate } = useNavigation();
  const { pushUserToBrowser } = usePushUserToBrowser();
  const { title, body, image } = journey?.new_tile ?? {};

  function onPress() {
    if (!title) return console.log('no onPress function available');

    const targets = journey?.action?.open ?? [];
    const internal = targets.find(({ url_internal }) => url_internal)?.url_internal;
    const external = targets.find(({ url_external }) => url_external)?.url_external;
    const isDev = KovaEnvironmentVariables.getValue('ORVO_CONTENT_KOVA_V2_ENV') === 'dev';
    const url = (internal ?? external)?.[isDev ? 'e05_url' : 'url'] ?? '';

    if (internal) {
      const testID = `help-tile-web-view-${isDev ? 'dev' : 'prod'}`;
      navigate(ScreenNames.WEB_VIEW_MODAL, { title, url, testID, enableOrvoAssistant: true });
    } else if (url) {
      pushUserToBrowser(url, ...getExitDialogTexts(external?.exit_dialog));
    }
  }

  return {
    title: title || 'No title',
    body: body || 'No body',
    iconUrl: image?.url || 'No url',
    onPress,
  };
}
