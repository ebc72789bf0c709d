import { createUuid } from 'helpers/createUuid';
import { device } from 'platform/device';
import { recorder } from 'platform/simulation/recorder';
import { storage } from 'platform/storage';
import type { Measurement } from './port';

const ID_KEY = 'measurement-id';
const SWITCH_KEY = 'measurement-enabled';

/** Records whether measuring is switched on, but measures nothing. */
export const measurement: Measurement = {
  isAvailable: () => device.os === 'android',
  async getGUID() {
    const id = (await storage.getItem(ID_KEY)) ?? createUuid();
    await storage.setItem(ID_KEY, id);
    return id;
  },
  isSDKEnabled: async () => (await storage.getItem(SWITCH_KEY)) === 'true',
  async setSDKEnabled(isEnabled) {
    recorder.note('measurement', 'setSDKEnabled', isEnabled);
    await storage.setItem(SWITCH_KEY, String(isEnabled));
  },
};
