import { noop } from 'helpers/values';
import { NativeEventEmitter, type NativeModule, NativeModules } from 'react-native';
import type { Chat } from './port';

/** No package exists for this service: the operator brings a native module, or has no chat. */
type Bridge = NativeModule & Omit<Chat, 'subscribe' | 'window'>;

const bridge: Bridge | null | undefined = NativeModules.LivePersonBridge;

function getBridge() {
  if (!bridge) throw new Error('The chat kit is missing');
  return bridge;
}

export const chat: Chat = {
  initialize: async (account) => getBridge().initialize(account),
  configureiOS: async (branding) => getBridge().configureiOS(branding),
  setAuth: async (chatToken) => getBridge().setAuth(chatToken),
  reconnect: async () => getBridge().reconnect(),
  // Without the kit there is nobody to forget.
  logout: async () => bridge?.logout(),
  hasActiveConversation: async () => getBridge().hasActiveConversation(),
  getUnreadMessagesCount: async () => getBridge().getUnreadMessagesCount(),
  openConversationWithEngagement: async (engagement) =>
    getBridge().openConversationWithEngagement(engagement),
  subscribe(name, listener) {
    const subscription = bridge && new NativeEventEmitter(bridge).addListener(name, listener);
    return () => subscription?.remove();
  },

  // The kit draws its own.
  window: {
    getShown: () => undefined,
    getBranding: () => undefined,
    subscribe: () => noop,
    getDraft: () => '',
    keepDraft: noop,
    send: noop,
    resend: noop,
    pressLink: noop,
    endConversation: async () => {},
    close: noop,
  },
};
