import { ChatContext } from 'core/chat/useChatContext';
import { type PropsWithChildren, useMemo } from 'react';
import { setEntryPointToStorage } from './entryPoint';
import { useOpenConversationWithEngagement } from './useOpenConversationWithEngagement';

/** Lets web pages open a conversation. */
export function ChatProvider({ children }: PropsWithChildren) {
  const { mutateAsync } = useOpenConversationWithEngagement();
  const value = useMemo(
    () => ({ openConversationWithEngagement: mutateAsync, setEntryPointToStorage }),
    [mutateAsync],
  );
  return <ChatContext value={value}>{children}</ChatContext>;
}
