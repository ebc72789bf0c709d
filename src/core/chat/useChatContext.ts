import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { createContext, useContext } from 'react';

export type ChatContextValue = {
  /** Opens a conversation with the team behind this entry point. Fails when it cannot. */
  openConversationWithEngagement(start: { entryPoint: string }): Promise<unknown>;
  /** Remembers where the conversation began, so that it can be taken up again. */
  setEntryPointToStorage(entryPoint: string, emitEvent: DataLayer['emitEvent']): Promise<void>;
};

export const ChatContext = createContext<ChatContextValue>({
  openConversationWithEngagement: () => Promise.reject(new Error('There is no chat here')),
  setEntryPointToStorage: async () => {},
});

export const useChatContext = () => useContext(ChatContext);
