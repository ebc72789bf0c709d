import alarmClock from 'assets/icons/alarm-clock.svg';
import circleArrowUp from 'assets/icons/circle-arrow-up.svg';
import pauseSign from 'assets/icons/pause-in-disc.svg';
import playSign from 'assets/icons/play-in-disc.svg';
import { createIcon, type IconDrawing, type IconState } from 'design/icons';
import type { palette } from 'design/theme';
import type { Status } from '../model';

export type StatusDot = { fill: keyof typeof palette; icon?: IconDrawing; iconColor: IconState };

const paused: StatusDot = { fill: 'grey40', icon: createIcon(pauseSign), iconColor: 'white' };
const downtime: StatusDot = { fill: 'white', icon: createIcon(alarmClock), iconColor: 'downtime' };
const ArrowUp = createIcon(circleArrowUp);

const statusDots: Partial<Record<string, StatusDot>> = {
  online: { fill: 'deviceOnline', icon: createIcon(playSign), iconColor: 'white' },
  offline: { fill: 'deviceOffline', iconColor: 'white' },
  'paused-online': paused,
  'paused-offline': paused,
  'downtime-online': downtime,
  'downtime-offline': downtime,
  'prioritised-online': { fill: 'bbPrimary', icon: ArrowUp, iconColor: 'white' },
  'prioritised-offline': { fill: 'grey40', icon: ArrowUp, iconColor: 'white' },
} satisfies Record<Status, StatusDot>;

export const getDeviceIconStatus = (status: string) => statusDots[status];
