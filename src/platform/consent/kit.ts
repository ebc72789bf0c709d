import SPConsentManager from '@sourcepoint/react-native-cmp';
import { noop } from 'helpers/values';
import { device } from 'platform/device';
import { type Consent, type ConsentQuestions, type ConsentUserData, grantFlags } from './port';

/** The kit's types say "granted" for both phones, but iPhones send "vendorGrant". */
function acceptBothFlags(userData?: ConsentUserData): ConsentUserData | undefined {
  if (!userData?.gdpr?.vendorGrants) return userData;
  const grants = Object.entries(userData.gdpr.vendorGrants).map(([vendorId, grant]) => {
    const flag = grantFlags[device.os];
    return [vendorId, { ...grant, [flag]: grant?.[flag] ?? grant?.granted ?? grant?.vendorGrant }];
  });
  return { ...userData, gdpr: { ...userData.gdpr, vendorGrants: Object.fromEntries(grants) } };
}

const noQuestions: ConsentQuestions = { isMessageShown: false };

export const consent: Consent = {
  createManager({ accountId, propertyId, propertyName, campaigns }, handlers) {
    const manager = new SPConsentManager();
    manager.build(accountId, propertyId, propertyName, campaigns);

    const subscriptions = [
      manager.onSPUIReady(() => handlers.onUIReady()),
      manager.onFinished(() => handlers.onFinished()),
    ];
    // The kit cannot remove these two listeners.
    let isDisposed = false;
    manager.onAction(({ actionType }) => isDisposed || handlers.onAction({ actionType }));
    manager.onError(({ description }) => isDisposed || handlers.onError({ description }));

    return {
      loadMessage: (authId) => manager.loadMessage({ authId }),
      openPrivacyManager: (id) => manager.loadGDPRPrivacyManager(id),
      getUserData: () => manager.getUserData().then(acceptBothFlags),
      dispose() {
        isDisposed = true;
        for (const subscription of subscriptions) subscription.remove();
        manager.dismissMessage();
      },
    };
  },

  // The kit renders its own screens.
  screens: { getQuestions: () => noQuestions, subscribe: () => noop, answer: noop },
};
