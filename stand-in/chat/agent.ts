import type { ChatMessage } from 'platform/chat/port';
import { findAdvice } from './advice';

export const AGENT_NAME = 'Leah';

type Reply = Pick<ChatMessage, 'text' | 'link'>;

const teams: [RegExp, string][] = [
  [/bill/, 'the bills team'],
  [/broadband/, 'the broadband team'],
  [/tv/, 'the TV team'],
  [/mobile/, 'the mobile team'],
];

export function greet(firstName: string, entryPoint = '') {
  const team = teams.find(([campaign]) => campaign.test(entryPoint))?.[1] ?? 'Orvo';
  return `Hi ${firstName}, I’m ${AGENT_NAME} from ${team}. What can I help you with today?`;
}

export function reply(question: string): Reply {
  const { text, link } = findAdvice(question) ?? {};
  if (text && link) {
    const url = link.to.startsWith('/') ? `https://www.orvo.example${link.to}` : link.to;
    return { text, link: { text: link.title, url } };
  }
  return /thank|cheers|bye/i.test(question)
    ? { text: 'You’re very welcome. I’m here if you think of anything else.' }
    : { text: 'Thanks for letting me know. Is it about your bill, broadband, TV or mobile?' };
}
