import { errors } from 'config/copy/homeWifi/errors';
import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { siteAddress } from 'config/copy/siteAddress';
import { elements, sections } from 'helpers/analyticsKeys';
import { showAlert } from 'platform/alert';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useWebview } from 'webPages/screens/useWebview';

type Action = () => void;

const { alert, helpTitle } = wifiSettings.manageWifi;

type Facts = {
  hasHelp: boolean;
  /** True if the last change may have been saved although its request failed. */
  isResultUnknown: boolean;
};

/** Returns functions that ask for confirmation before changes are saved or discarded. */
export function useQuestions({ hasHelp, isResultUnknown }: Facts) {
  const { trackPress } = useAnalytics();
  const openHelp = useWebview().generateWebviewNavigation({
    title: helpTitle,
    url: siteAddress('/help/articles/find-and-change-your-wireless-password'),
    testID: 'manage-wifi-learn-more',
  });

  const createYesButton = (text: string, section: string, action: Action) => ({
    text,
    onPress() {
      trackPress(section, elements.continue);
      action();
    },
  });
  const createNoButton = (text: string, section: string) => ({
    text,
    style: 'cancel' as const,
    onPress: () => trackPress(section, elements.cancel),
  });

  return {
    askToSave(save: Action) {
      const { title, body, ...buttons } = alert.changeSettings;
      const section = sections.saveWifiSettingChangesDialog;
      showAlert(title, body, [
        ...(hasHelp ? [{ text: buttons.learnMore, onPress: openHelp }] : []),
        createYesButton(buttons.continueButtonTitle, section, save),
        createNoButton(buttons.cancelButtonTitle, section),
      ]);
    },

    askToLeave(leave: Action) {
      const { title, body, ...buttons } = {
        ...alert.unsavedChanges,
        ...(isResultUnknown && errors.leavingWithUnknownResult),
      };
      const section = sections.cancelWifiSettingChangesDialog;
      showAlert(title, body, [
        createNoButton(buttons.cancelButtonTitle, section),
        createYesButton(buttons.confirmButtonTitle, section, leave),
      ]);
    },
  };
}
