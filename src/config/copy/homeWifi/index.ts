import * as devices from './devices';
import { downtime } from './downtime';
import * as errors from './errors';
import * as installation from './installation';
import * as pause from './pause';
import * as profiles from './profiles';
import * as wifiSettings from './wifiSettings';

export const corv = {
  ...errors,
  ...devices,
  ...profiles,
  downtime,
  ...pause,
  ...wifiSettings,
  ...installation,
} as const;
