import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { createContext, useContext } from 'react';

export type ChatContextValue = {
  /** Opens a conversation with the team behind this entry point. What stops it is only reported. */
  openConversationWithEngagement(start: { entryPoint: string }): Promise<unknown>;
  /** Remembers where the conversation began, so that it can be taken up again. */
  setEntryPointToStorage(entryPoint: string, emitEvent: DataLayer['emitEvent']): Promise<void>;
};

export const ChatContext = createContext<ChatContextValue>({
  openConversationWithEngagement: async () => {},
  setEntryPointToStorage: async () => {},
});

export const useChatContext = () => useContext(ChatContext);
