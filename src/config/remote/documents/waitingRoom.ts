import { waitingRoom } from 'config/copy/gates';
import { hasDefined, isRecord } from 'helpers/values';
import { readJson, warnIn } from '../readJson';

export type WaitingRoomConfig = typeof defaultWaitingRoomConfig;

export const defaultWaitingRoomConfig = {
  enabled: false,
  exemptTimeMins: 15,
  waitTimeMins: 15,
  message: waitingRoom.defaultMessage as string,
};

// `Number` reads an empty text as 0.
const isTime = (value: unknown) => /\d/.test(String(value)) && Number(value) >= 0;

// With a time that is negative or not a number, nobody might ever leave the queue. With a message
// that is not a text, the app would show only an error.
const isComplete = (value: unknown): value is WaitingRoomConfig =>
  isRecord(value) &&
  hasDefined(value, Object.keys(defaultWaitingRoomConfig)) &&
  typeof value.message === 'string' &&
  isTime(value.waitTimeMins) &&
  isTime(value.exemptTimeMins);

export const readWaitingRoom = (text: string) =>
  readJson(text, isComplete, defaultWaitingRoomConfig, warnIn('readWaitingRoom'));
