import axios from 'axios';
import { createUuid } from 'helpers/createUuid';
import { takeTurns } from 'helpers/takeTurns';
import { buildSettings } from 'platform/buildSettings';
import { device } from 'platform/device';
import { storage } from 'platform/storage';

const CHANNEL_KEY = 'push-channel';
const TIMEOUT = 10_000;

async function findChannelId() {
  const known = await storage.getItem(CHANNEL_KEY);
  if (known || device.os === 'web') return known ?? undefined;
  const id = createUuid();
  await storage.setItem(CHANNEL_KEY, id);
  return id;
}

const oneAtATime = takeTurns();

/**
 * Returns the id of this device at the service. A browser gets one when it first simulates a phone.
 */
export const getChannelId = () => oneAtATime(findChannelId);

const inTurn = takeTurns();

export const askService = <Answer>(what: string, details: object = {}) =>
  inTurn(async () => {
    const channelId = await getChannelId();
    if (!channelId) return undefined;
    const address = `${buildSettings.PUSH_SERVICE_URL}/${channelId}/${what}`;
    return (await axios.post<Answer>(address, details, { timeout: TIMEOUT })).data;
  });
