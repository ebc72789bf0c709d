import type { Chat } from './port';

export const asked: string[] = [];

export const chat: Chat = {
  logOut: async () => {
    asked.push('logOut');
  },
};
