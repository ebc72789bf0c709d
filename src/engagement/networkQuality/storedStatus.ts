import { UmlautStatus } from 'config/remote';
import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { storage } from 'platform/storage';

export const UMLAUT_CONFIG_STORAGE_KEY = 'umlaut_config';

/** Belongs to the device and not to the customer, so a sign-out does not remove it. */
export type UmlautStorageConfig = { status: UmlautStatus };

export const defaultUmlautStorageConfig: UmlautStorageConfig = { status: UmlautStatus.INACTIVE };
export const activeUmlautStorageConfig: UmlautStorageConfig = { status: UmlautStatus.ACTIVE };

/**
 * Returns undefined if the status cannot be read. The default would be wrong, because the customer
 * may have opted out.
 */
export async function readStatus(): Promise<UmlautStatus | undefined> {
  try {
    const text = await storage.getItem(UMLAUT_CONFIG_STORAGE_KEY);
    return (text ? JSON.parse(text) : defaultUmlautStorageConfig).status;
  } catch (failure) {
    logError(`Could not read ${UMLAUT_CONFIG_STORAGE_KEY}`, describeFailure(failure));
    return undefined;
  }
}

export async function getUmlautStorageConfig(): Promise<UmlautStorageConfig> {
  const status = await readStatus();
  return status ? { status } : defaultUmlautStorageConfig;
}

export async function setUmlautStorageConfig(config: UmlautStorageConfig) {
  try {
    await storage.setItem(UMLAUT_CONFIG_STORAGE_KEY, JSON.stringify(config));
    return true;
  } catch (failure) {
    logError(`Could not store ${UMLAUT_CONFIG_STORAGE_KEY}`, describeFailure(failure));
    return false;
  }
}
