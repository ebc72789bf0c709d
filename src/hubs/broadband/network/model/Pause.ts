import { BroadbandPauseType } from 'core/gateway/schema';
import { isValid } from 'date-fns/isValid';
import { toWallClock } from './platformTime';
import type { Maybe, PauseRecord } from './records';

/** Whether a device or profile is paused or in downtime, and until when. */
export class Pause {
  readonly type: BroadbandPauseType;
  readonly end?: string;

  constructor(record?: Maybe<PauseRecord>) {
    this.type = record?.type ?? BroadbandPauseType.None;
    this.end = record?.end ?? undefined;
  }

  get isPaused() {
    return this.type === BroadbandPauseType.Paused;
  }

  get isDowntime() {
    return this.type === BroadbandPauseType.Downtime;
  }

  get isPausedOrDowntime() {
    return this.type !== BroadbandPauseType.None;
  }

  get hasEnd() {
    return isValid(this.pauseEnd);
  }

  /** For sorting only. Visible text is based on `end`. */
  get pauseEnd() {
    return toWallClock(this.end);
  }
}
