import { StackActions, useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { KovaRemoteConfig } from 'config/remote';
import { useChatContext } from 'core/chat/useChatContext';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { LabsFeature } from 'core/store/labsPreferencesSlice';
import { EventAction } from 'helpers/events';
import { ScreenNames } from 'helpers/screens';
import { useConsentContext } from 'telemetry/consent/useConsentContext';
import { useLabsFeatures } from 'telemetry/labs/useLabsFeatures';
import { redactAddress } from 'telemetry/redaction/redactAddress';
import { compareSourcepointConsents } from './compareSourcepointConsents';
import type { WebMessage } from './messages';
import * as tags from './messages';

type Handlers = Record<string, (context: WebMessage['context']) => unknown>;

const getPageName = (url: unknown) => redactAddress(String(url)) ?? 'web-view';

/** Returns a function that acts on a page's message. Ignores unknown tags. */
export function usePubSub() {
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const { emitEvent } = useDataLayer();
  const { getUserData } = useConsentContext();
  const chat = useChatContext();
  const labs = useLabsFeatures();

  const hasNativeCatalogue = () =>
    KovaRemoteConfig.FEATURE_FLAG_NATIVE_VENDRA_JOURNEY || labs[LabsFeature.NATIVE_VENDRA];
  const returnToTv = (sendSuccessNotification: boolean) =>
    navigation.navigate(ScreenNames.TV_SCREEN, { sendSuccessNotification }, { pop: true });

  const handlers: Handlers = {
    [tags.ESIM_ACTIVATION_OPEN_QR_EVENT]({ sid }) {
      // The site has just created a new eSIM, so a cached code would no longer work.
      queryClient.resetQueries({ queryKey: ['ESim'] });
      const screen = ScreenNames.ESIM_INSTALL_ON_OTHER_DEVICE_SCREEN;
      const params = typeof sid === 'string' ? { screen, params: { sid } } : undefined;
      navigation.dispatch(StackActions.replace(ScreenNames.ESIM_MODAL, params));
    },

    [tags.VENDRA_CHECKOUT_SUCCESS_EVENT]: () => hasNativeCatalogue() && returnToTv(true),
    [tags.CONTINUE_SHOPPING_VENDRA]: () => hasNativeCatalogue() && returnToTv(false),

    // A second press in the page, before it has closed, must not close the screen underneath.
    [tags.DISABLE_WIFI_EVENT]: () => navigation.isFocused() && navigation.goBack(),

    async [tags.OPEN_LIVE_PERSON_CHAT_EVENT]({ livepersonCampaign }) {
      const entryPoint = String(livepersonCampaign);
      await chat.openConversationWithEngagement({ entryPoint });
      await chat.setEntryPointToStorage(entryPoint, emitEvent);
    },

    [tags.WEBVIEW_CONSENT_CHECK_EVENT]: ({ url, success }) =>
      emitEvent(EventAction.WEBVIEW_SOURCEPOINT_LOGGING, getPageName(url), { success }),

    async [tags.COMPARE_WEBVIEW_CONSENT_CHECK_EVENT]({ url, consents }) {
      const web = { url: getPageName(url), consentJson: consents };
      const comparison = compareSourcepointConsents({ web, appConsents: await getUserData() });
      emitEvent(EventAction.WEBVIEW_SOURCEPOINT_LOGGING, web.url, comparison);
    },
  };

  return async ({ tag = '', context }: WebMessage) => {
    if (Object.hasOwn(handlers, tag)) await handlers[tag]?.(context);
  };
}
