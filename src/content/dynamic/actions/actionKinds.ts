import { productTileModal } from 'config/copy/account';
import type { dynamicAction } from 'config/copy/contentScreens';
import { mobile } from 'config/copy/mobile';
import { ScreenNames } from 'helpers/screens';
import { getExitDialogTexts } from 'webPages/actions/getExitDialogTexts';
import { leaveForBrowser } from 'webPages/browser/leaveForBrowser';
import { callbacks, type Press } from './callbacks';
import type { TaskType } from './dynamicAction';

type ActionKind = {
  /** The button's test id, if the content does not provide one. */
  name: string;
  hint: keyof typeof dynamicAction;
  /**
   * The button's text, if the content does not provide one. A button without any text is not
   * rendered.
   */
  fallbackText?: string;
  press: Press;
};

/**
 * The button and the press handler for each type of task. Pressing a task that needs a URL but has
 * none does nothing.
 */
export const actionKinds: Record<TaskType, ActionKind> = {
  TASK_OPEN_INTERNAL_WEBVIEW: {
    name: 'DynamicActionWebView',
    hint: 'webviewAction',
    press({ data, actionValue, openInModal }, { navigation }) {
      const url = data.url || actionValue;
      if (!url) return;
      if (openInModal) {
        navigation.navigate(ScreenNames.WEB_VIEW_MODAL, {
          url,
          title: productTileModal.title,
          testID: 'change-my-package-web-view',
        });
      } else {
        navigation.navigate(ScreenNames.DYNAMIC_WEBVIEW, { actionURL: url, title: '' });
      }
    },
  },

  TASK_OPEN_INTERNAL_WEBVIEW_FORCE_PUSHOUT: {
    name: 'DynamicActionWebViewForcePushout',
    hint: 'webviewAction',
    press({ data, actionValue }, { navigation }) {
      const actionURL = data.url || actionValue;
      if (!actionURL) return;
      navigation.navigate(ScreenNames.DYNAMIC_WEBVIEW_RESTRICTED, {
        actionURL,
        title: data.buttonText,
      });
    },
  },

  TASK_OPEN_BROWSER: {
    name: 'DynamicActionBrowserExternal',
    hint: 'externalBrowserAction',
    press({ data, actionValue }, { pushUserToBrowser }) {
      if (actionValue) pushUserToBrowser(actionValue);
      else if (data.url) pushUserToBrowser(data.url, ...getExitDialogTexts(data.exitDialog));
    },
  },

  TASK_OPEN_MODAL_WEBVIEW: {
    name: 'DynamicActionModalWebview',
    hint: 'externalBrowserAction',
    press({ data, actionValue }, { navigation }) {
      const url = actionValue || data.url;
      if (!url) return;
      navigation.navigate(ScreenNames.WEB_VIEW_MODAL, {
        url,
        title: mobile.title,
        testID: 'mobile-deals-webview-modal',
      });
    },
  },

  TASK_OPEN_DEEPLINK: {
    name: 'DynamicActionDeepLink',
    hint: 'deeplinkAction',
    press({ data }) {
      if (data.url) leaveForBrowser(data.url);
    },
  },

  TASK_TERMS_CONDITIONS: {
    name: 'DynamicActionTextView',
    hint: 'textAction',
    fallbackText: 'Action',
    press: ({ data: { textVal } }, { navigation, modal }) =>
      navigation.navigate(ScreenNames.DYNAMIC_TEXTVIEW, {
        title: textVal?.title ?? '',
        text: textVal?.text || 'unable to locate text',
        modal,
      }),
  },

  TASK_PERFORM_FUNCTION: {
    name: 'DynamicActionCallback',
    hint: 'callbackAction',
    fallbackText: '',
    press: (action, tools) => callbacks[action.taggedTask]?.(action, tools),
  },
};
