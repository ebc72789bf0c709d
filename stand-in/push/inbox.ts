import { isRaised } from '../highlights/raised';
import type { Persona } from '../personas/persona';

export type Message = {
  /** Identifies the message for `POST control/push`. It is the same for every recipient. */
  id: string;
  title: string;
  daysAgo: number;
  paragraphs: string[];
  /** The names of the links below the message. Their addresses are in `site/links.ts`. */
  leadsTo: ('tvTab' | 'bill')[];
  isFor(customer: Persona): boolean;
};

const messages: Message[] = [
  {
    id: 'offer-ends',
    title: 'Your TV offer ends soon',
    daysAgo: 1,
    paragraphs: [
      'The discount on your Orvo Sovrel package ends in about two months. Your channels and recordings stay just as they are, and the standard price starts with the bill after that.',
      'There’s no need to do anything. But if you fancy a change, now’s a good time.',
    ],
    leadsTo: ['tvTab', 'bill'],
    isFor: (customer) =>
      isRaised(customer, 'UNREAD_MESSAGES') || customer.settledHighlights.has('UNREAD_MESSAGES'),
  },
  {
    id: 'stay-safe',
    title: 'How to tell it’s really us',
    daysAgo: 12,
    paragraphs: [
      'We’ll never ask for your password, your PIN or a one-time code, whether by phone, text or email.',
      'If a call or a message doesn’t feel right, stop there. Anything we really need to tell you will be waiting here in My Messages.',
    ],
    leadsTo: [],
    isFor: () => true,
  },
  {
    id: 'welcome',
    title: 'Welcome to My Orvo',
    daysAgo: 40,
    paragraphs: [
      'Everything you have with us is now in one place. Check a bill, follow an order or change your package whenever it suits you.',
      'We’ll keep a copy of every important message here, so there’s no hunting through your inbox.',
    ],
    leadsTo: ['bill'],
    isFor: () => true,
  },
];

/**
 * Returns the customer's messages, newest first. `communicationId` identifies the page of a
 * message, which only its recipient can open.
 */
export const getInbox = (customer: Persona) =>
  messages
    .filter(({ isFor }) => isFor(customer))
    .map((message) => ({
      ...message,
      communicationId: `${customer.id}-${message.id}`,
      sentDate: new Date(Date.now() - message.daysAgo * 86_400_000),
    }));
