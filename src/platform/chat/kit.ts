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

/** The account with which the app has started the service. */
let account: Parameters<Chat['initialize']>[0] | undefined;

export const chat: Chat = {
  async initialize(given) {
    const service = getBridge();
    account = given;
    await service.initialize(given);
  },
  configureiOS: async (branding) => getBridge().configureiOS(branding),
  setAuth: async (chatToken) => getBridge().setAuth(chatToken),
  reconnect: async () => getBridge().reconnect(),
  async logout() {
    // Without the kit, there is no customer to log out.
    await bridge?.logout();
    // On Android, this also stops the vendor's service. The app logs out before each sign-in, too.
    // Without a new start, nobody could chat right after signing in.
    if (account) await bridge?.initialize(account);
  },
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
