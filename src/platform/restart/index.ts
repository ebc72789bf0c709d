import { reloadAppAsync } from 'expo';
import { noop } from 'helpers/values';
import { storage } from 'platform/storage';
import type { Restart } from './port';

const KEY = 'KOVA_IS_RESTARTING';

export const restart: Restart = async () => {
  await storage.setItem(KEY, 'true').catch(noop);
  await reloadAppAsync();
};

async function checkRestart() {
  const isRestarting = await storage.getItem(KEY);
  if (isRestarting) await storage.removeItem(KEY);
  return !!isRestarting;
}

/**
 * Resolves with true if `restart` started these scripts. Checked once, as soon as the app starts, so
 * that it cannot affect a later start.
 */
export const wasRestarted = checkRestart().catch(() => false);
