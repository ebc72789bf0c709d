import { noop } from 'helpers/values';
import { NativeEventEmitter, type NativeModule, NativeModules } from 'react-native';
import type { Chat } from './port';

/**
 * This service has no package. The operator supplies a native module; without it there is no chat.
 */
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
  // Without the kit, there is no customer to log out.
  logout: async () => bridge?.logout(),
  hasActiveConversation: async () => getBridge().hasActiveConversation(),
  getUnreadMessagesCount: async () => getBridge().getUnreadMessagesCount(),
  openConversationWithEngagement: async (engagement) =>
    getBridge().openConversationWithEngagement(engagement),
  subscribe(name, listener) {
    const subscription = bridge && new NativeEventEmitter(bridge).addListener(name, listener);
    return () => subscription?.remove();
  },

  // The kit renders its own window.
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
