import { BroadbandPauseType } from 'core/gateway/schema';
import { isValid } from 'date-fns/isValid';
import { hasPassed, toWallClock } from './platformTime';
import type { Maybe, PauseRecord } from './records';

/** Whether a device or profile is paused or in downtime, and until when. */
export class Pause {
  private readonly sentType: BroadbandPauseType;
  readonly end?: string;

  constructor(record?: Maybe<PauseRecord>) {
    this.sentType = record?.type ?? BroadbandPauseType.None;
    this.end = record?.end ?? undefined;
  }

  /** `None` once the end has passed, because the platform's response can be older than that. */
  get type() {
    return hasPassed(this.end) ? BroadbandPauseType.None : this.sentType;
  }

  /** Also true for kinds of pauses that this version of the app does not know. */
  get isPaused() {
    return this.isPausedOrDowntime && !this.isDowntime;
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
