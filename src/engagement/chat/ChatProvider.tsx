import { ChatContext } from 'core/chat/useChatContext';
import { loadLater, type MeanwhileProps } from 'design/navigation/loadLater';
import { chat } from 'platform/chat';
import { type PropsWithChildren, useEffect, useMemo, useSyncExternalStore } from 'react';
import { setEntryPointToStorage } from './entryPoint';
import { useOpenConversationWithEngagement } from './useOpenConversationWithEngagement';

/** The next press fetches the window anew. */
function CloseOnFailure({ failure }: MeanwhileProps) {
  useEffect(() => {
    if (failure) chat.window.close();
  }, [failure]);
  return null;
}

const ChatWindow = loadLater(() => import('./window/ChatWindow'), CloseOnFailure).show(
  'ChatWindow',
);

/** Lets web pages open a conversation, and draws its window above the app. */
export function ChatProvider({ children }: PropsWithChildren) {
  const { mutateAsync } = useOpenConversationWithEngagement();
  const conversation = useSyncExternalStore(chat.window.subscribe, chat.window.getShown);
  const value = useMemo(
    () => ({ openConversationWithEngagement: mutateAsync, setEntryPointToStorage }),
    [mutateAsync],
  );

  return (
    <ChatContext value={value}>
      {children}
      {conversation && <ChatWindow conversation={conversation} />}
    </ChatContext>
  );
}
