import { waitingRoom } from 'config/copy/gates';
import { hasDefined, isRecord } from 'helpers/values';
import { pickTyped, readJson, warnIn } from '../readJson';

export type WaitingRoomConfig = typeof defaultWaitingRoomConfig;

export const defaultWaitingRoomConfig = {
  enabled: false,
  exemptTimeMins: 15,
  waitTimeMins: 15,
  message: waitingRoom.defaultMessage as string,
};

const isComplete = (value: unknown): value is WaitingRoomConfig =>
  isRecord(value) &&
  hasDefined(pickTyped(value, defaultWaitingRoomConfig), [
    'enabled',
    'exemptTimeMins',
    'waitTimeMins',
    'message',
  ]);

export const readWaitingRoom = (text: string) =>
  readJson(text, isComplete, defaultWaitingRoomConfig, warnIn('readWaitingRoom'));
