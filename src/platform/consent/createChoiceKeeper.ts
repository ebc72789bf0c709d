import { consentVendorIds } from 'helpers/consents';
import { isDefined } from 'helpers/values';
import { within } from 'helpers/within';
import { device } from 'platform/device';
import { storage } from 'platform/storage';
import { type ConsentUserData, grantFlags } from './port';

const CONSENT_CHOICE_KEY = 'consent-choice';
const LONGEST_WAIT_FOR_STORAGE = 5000;

/** The ids of the vendors that the customer allows. */
export type Choice = readonly string[];

export const everyVendor: Choice = Object.values(consentVendorIds).filter(isDefined);

export function toUserData(choice: Choice | undefined): ConsentUserData {
  if (!choice) return {};
  const grants = everyVendor.map((id) => [id, { [grantFlags[device.os]]: choice.includes(id) }]);
  return { gdpr: { vendorGrants: Object.fromEntries(grants) } };
}

/** Returns undefined if the text is not valid, so that the customer is asked again. */
function parse(text: string | null): Choice | undefined {
  try {
    const choice: unknown = JSON.parse(text ?? '');
    return Array.isArray(choice) ? choice : undefined;
  } catch {
    return undefined;
  }
}

/** Stores the choice. If it cannot be stored, it applies until the app is closed. */
export function createChoiceKeeper() {
  let unsaved: Choice | undefined;

  return {
    read: async () =>
      unsaved ?? parse(await within(LONGEST_WAIT_FOR_STORAGE, storage.getItem(CONSENT_CHOICE_KEY))),

    async write(choice: Choice) {
      unsaved = choice;
      await storage.setItem(CONSENT_CHOICE_KEY, JSON.stringify(choice));
      if (unsaved === choice) unsaved = undefined;
    },
  };
}
