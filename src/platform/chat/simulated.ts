import { createEmitter } from 'helpers/createEmitter';
import { recorder } from 'platform/simulation/recorder';
import { storage } from 'platform/storage';
import { CONVERSATION_KEY, createSimulatedLine } from './createSimulatedLine';
import { type Branding, type Chat, type ChatEvents, Events } from './port';

const note = (what: string, details?: unknown) => recorder.note('chat', what, details);

const events = createEmitter<ChatEvents & { redraw: undefined }>();
const openLine = () =>
  createSimulatedLine({ tell: events.emit, redraw: () => events.emit('redraw', undefined) });

let line = openLine();
let branding: Branding | undefined;

/** Calls the service directly. The app renders the chat window itself. */
export const chat: Chat = {
  initialize: async (account) => note('initialize', account),
  async configureiOS(given) {
    note('configureiOS', given);
    branding = given;
  },
  async setAuth(chatToken) {
    note('setAuth');
    line.setToken(chatToken);
  },
  async reconnect() {
    note('reconnect');
    await line.reconnect();
  },
  async logout() {
    note('logout');
    const last = line;
    line = openLine();
    last.hangUp();
    await storage.removeItem(CONVERSATION_KEY);
  },
  hasActiveConversation: () => line.isActive(),
  getUnreadMessagesCount: () => line.countUnread(),
  async openConversationWithEngagement(engagement) {
    note('openConversationWithEngagement', { entryPoints: engagement.entryPoints });
    await line.open(engagement);
  },
  subscribe: events.subscribe,

  window: {
    getShown: () => line.getShown(),
    getBranding: () => branding,
    subscribe: (listener) => events.subscribe('redraw', listener),
    getDraft: () => line.getDraft(),
    keepDraft: (text) => line.keepDraft(text),
    send: (text) => line.send(text),
    resend: () => line.resend(),
    pressLink: (url) => events.emit(Events.ON_LINK_CLICKED, { url }),
    endConversation: () => line.end(),
    close: () => line.close(),
  },
};
