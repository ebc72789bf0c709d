import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { createContext, useContext } from 'react';

export type ChatContextValue = {
  /** Opens a chat with the team for this entry point. Always resolves, and reports any errors. */
  openConversationWithEngagement(start: { entryPoint: string }): Promise<unknown>;
  /** Stores the entry point, so that the chat can be resumed later. */
  setEntryPointToStorage(entryPoint: string, emitEvent: DataLayer['emitEvent']): Promise<void>;
};

export const ChatContext = createContext<ChatContextValue>({
  openConversationWithEngagement: async () => {},
  setEntryPointToStorage: async () => {},
});

export const useChatContext = () => useContext(ChatContext);
