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
    const build = () => manager.build(accountId, propertyId, propertyName, campaigns);
    build();

    let isScreenOpen = false;
    let isScreenMissing = false;
    const subscriptions = [
      manager.onSPUIReady(() => {
        isScreenOpen = true;
        isScreenMissing = false;
        handlers.onUIReady();
      }),
      manager.onSPUIFinished(() => {
        isScreenOpen = false;
      }),
      manager.onFinished(() => handlers.onFinished()),
    ];
    // The kit cannot remove these two listeners.
    let isDisposed = false;
    manager.onAction(({ actionType }) => isDisposed || handlers.onAction({ actionType }));
    manager.onError(({ description }) => {
      isScreenMissing = true;
      if (!isDisposed) handlers.onError({ description });
    });

    return {
      loadMessage: (authId) => manager.loadMessage({ authId }),
      openPrivacyManager(id) {
        // The kit reports a choice only once all its screens have closed. Start it afresh if one has
        // failed or never opened, but only then, because it may still be saving the last choice.
        if (isScreenMissing) build();
        isScreenMissing = true;
        manager.loadGDPRPrivacyManager(id);
      },
      getUserData: () => manager.getUserData().then(acceptBothFlags),
      dispose() {
        isDisposed = true;
        for (const subscription of subscriptions) subscription.remove();
        // If there is nothing to close, Android's kit throws, which would end the app.
        if (isScreenOpen) manager.dismissMessage();
      },
    };
  },

  // The kit renders its own screens.
  screens: { getQuestions: () => noQuestions, subscribe: () => noop, answer: noop },
};
