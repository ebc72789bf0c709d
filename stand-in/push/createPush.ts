import type { Events } from '../events';
import { json } from '../http';
import type { Personas } from '../personas';
import { getInbox } from './inbox';

/** The registration of one device. */
type Channel = { contact?: string; tags: Record<string, string[]> };
type Details = { namedUser?: string; group: string; tags: string[] };

/** The push service. Stores the customer and tags of each device, and sends messages. */
export function createPush(personas: Personas, events: Events) {
  const channels = new Map<string, Channel>();

  const calls: Record<string, (channel: Channel, details: Details) => unknown> = {
    register: () => {},
    identify(channel, { namedUser }) {
      channel.contact = namedUser;
    },
    resetContact(channel) {
      channel.contact = undefined;
    },
    addTags(channel, { group, tags }) {
      channel.tags[group] = [...new Set([...(channel.tags[group] ?? []), ...tags])];
    },
    setTags(channel, { group, tags }) {
      channel.tags[group] = tags;
    },
    getMessages({ contact }) {
      const customer = personas.list().find(({ airshipUserId }) => airshipUserId === contact);
      return (customer ? getInbox(customer) : []).map(({ id, communicationId, sentDate }) => ({
        id,
        extras: { communicationId },
        sentDate,
      }));
    },
  };

  return {
    async respond(request: Request) {
      const [channelId = '', name = ''] = new URL(request.url).pathname.split('/').slice(-2);
      if (!Object.hasOwn(calls, name)) return json({ message: `No call ${name}` }, 404);
      const channel = channels.get(channelId) ?? { tags: {} };
      channels.set(channelId, channel);
      return json(calls[name]?.(channel, await request.json()) ?? {});
    },

    /** Sends a message to a sample customer's devices, or to all devices if the id is empty. */
    send(customerId: string, message: { deepLink?: string; messageId?: string }) {
      const wanted = personas.find(customerId)?.airshipUserId;
      const reached = [...channels].filter(
        ([, { contact }]) => !customerId || (contact && contact === wanted),
      );
      for (const [channelId] of reached) events.send(`push:${channelId}`, message);
      return { devices: reached.length };
    },

    list: () => [...channels.values()],
    clear: () => channels.clear(),
  };
}
