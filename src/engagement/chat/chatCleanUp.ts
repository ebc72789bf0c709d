import { chat } from 'platform/chat';
import { createCleanUp } from '../createCleanUp';

export const chatCleanUp = createCleanUp('chat_clean_up_owed', () => chat.logout());
