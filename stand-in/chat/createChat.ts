import { randomUUID } from 'node:crypto';
import { COOKIE_OAUTH_TOKEN } from 'core/session/cookieNames';
import type { ChatMessage, Conversation, Engagement } from 'platform/chat/port';
import type { Events } from '../events';
import { json } from '../http';
import type { Personas } from '../personas';
import { pictures } from '../pictures';
import type { Sessions } from '../sessions';
import { AGENT_NAME, greet, reply } from './agent';

const TYPING_TIME = 1200;

type Details = Partial<Engagement> & { id?: string; text?: string; isReading?: boolean };

/** What the control address can make the agent do. */
type Direction = { text?: string; link?: string; end?: boolean; expireToken?: boolean };

/**
 * The chat service, with an agent who is always available. Conversations are stored by `profileID`.
 */
export function createChat(personas: Personas, sessions: Sessions, events: Events) {
  /** A chat token expires with the session whose access token was exchanged for it. */
  const tokens = new Map<string, { accessToken: string; profileId: string }>();
  const conversations = new Map<string, Conversation>();

  function add(to: Conversation, from: ChatMessage['from'], said: Partial<ChatMessage>) {
    const message = { id: randomUUID(), text: '', ...said, from, sentAt: new Date().toISOString() };
    to.messages = [...to.messages, message];
    if (from === 'agent') to.unreadCount += 1;
  }

  const tellDevice = ({ id }: Conversation) => events.send(`chat:${id}`, {});

  function begin(
    profileId: string,
    { engagementAttributes, entryPoints }: Details,
    origin: string,
  ) {
    const conversation: Conversation = {
      id: randomUUID(),
      status: 'waiting',
      agent: { name: AGENT_NAME, pictureUrl: new URL(pictures.agentSpot.path, origin).href },
      isAgentTyping: false,
      unreadCount: 0,
      messages: [],
    };
    const firstName = engagementAttributes?.[0]?.personal.firstname ?? 'there';
    add(conversation, 'service', {
      text: 'You can close this window at any time. We’ll keep your place.',
    });
    add(conversation, 'agent', { text: greet(firstName, entryPoints?.[0]) });
    conversations.set(profileId, conversation);
  }

  function end(conversation: Conversation) {
    if (conversation.status === 'ended') return;
    Object.assign(conversation, { status: 'ended', isAgentTyping: false });
    add(conversation, 'service', { text: 'This chat has ended. Thanks for getting in touch.' });
  }

  function receive(conversation: Conversation, { id, text = '' }: Details) {
    // The app sends a message again if the response was lost, so ignore an id that is already
    // stored.
    if (conversation.status === 'ended' || conversation.messages.some((had) => had.id === id))
      return;
    add(conversation, 'customer', { id, text });
    Object.assign(conversation, { status: 'active', isAgentTyping: true });
    setTimeout(() => {
      if (conversation.status === 'ended') return;
      conversation.isAgentTyping = false;
      add(conversation, 'agent', reply(text));
      tellDevice(conversation);
    }, TYPING_TIME).unref();
  }

  function issueToken(accessToken: string) {
    const session = sessions.find(accessToken);
    const customer = session && !session.isExpired && personas.find(session.personaId);
    if (!customer) return json({ message: 'Unauthorized' }, 401);
    const token = randomUUID();
    tokens.set(token, { accessToken, profileId: customer.profileId });
    return json({ token });
  }

  async function respond(request: Request) {
    const what = new URL(request.url).pathname.split('/').at(-1);
    if (what === 'token') return issueToken(request.headers.get(COOKIE_OAUTH_TOKEN) ?? '');

    const details: Details = await request.json();
    if (what === 'status') {
      const asked = [...conversations.values()].find(({ id }) => id === details.id);
      return json({ isActive: asked?.status === 'active' });
    }

    const owner = tokens.get(request.headers.get('authorization')?.replace('Bearer ', '') ?? '');
    if (!owner || !sessions.find(owner.accessToken)) return json({ message: 'Token expired' }, 401);
    const { profileId } = owner;
    if (what === 'open') {
      if (details.consumerID !== profileId) return json({ message: 'Not your conversation' }, 403);
      if (conversations.get(profileId)?.status !== 'active') begin(profileId, details, request.url);
    }

    const conversation = conversations.get(profileId);
    if (!conversation) return json({ message: 'No conversation' }, 404);
    if (what === 'send') receive(conversation, details);
    if (what === 'end') end(conversation);
    if (details.isReading) conversation.unreadCount = 0;
    return json(conversation);
  }

  function direct(customerId: string, { text, link, ...direction }: Direction) {
    const profileId = personas.find(customerId)?.profileId;
    const conversation = conversations.get(profileId ?? '');
    if (!conversation || conversation.status === 'ended') return { done: false };

    if (text || link) {
      conversation.status = 'active';
      add(conversation, 'agent', {
        text: text ?? '',
        link: link ? { text: link, url: link } : undefined,
      });
    }
    if (direction.end) end(conversation);
    for (const [token, owner] of tokens) {
      if (direction.expireToken && owner.profileId === profileId) tokens.delete(token);
    }
    tellDevice(conversation);
    return { done: true };
  }

  return {
    respond,
    direct,
    clear() {
      tokens.clear();
      conversations.clear();
    },
  };
}
