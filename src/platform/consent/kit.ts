import SPConsentManager from '@sourcepoint/react-native-cmp';
import { noop } from 'helpers/values';
import { device } from 'platform/device';
import {
  type Consent,
  type ConsentAction,
  type ConsentQuestions,
  type ConsentUserData,
  grantFlags,
} from './port';

/** The kit's types say "granted" for both phones, but iPhones send "vendorGrant". */
function acceptBothFlags(userData?: ConsentUserData): ConsentUserData | undefined {
  if (!userData?.gdpr?.vendorGrants) return userData;
  const grants = Object.entries(userData.gdpr.vendorGrants).map(([vendorId, grant]) => {
    const flag = grantFlags[device.os];
    return [vendorId, { ...grant, [flag]: grant?.[flag] ?? grant?.granted ?? grant?.vendorGrant }];
  });
  return { ...userData, gdpr: { ...userData.gdpr, vendorGrants: Object.fromEntries(grants) } };
}

const actions: ConsentAction[] = ['acceptAll', 'rejectAll', 'saveAndExit', 'dismiss', 'pmCancel'];

/**
 * Returns the same name for an action on every phone. The kit's types have these names, but iPhones send
 * "AcceptAll" and "PMCancel", and no phone sends "showOptions".
 */
function toAction(sent: string): ConsentAction {
  const name = sent.toLowerCase();
  if (name === 'showprivacymanager') return 'showOptions';
  return actions.find((action) => action.toLowerCase() === name) ?? 'unknown';
}

const noQuestions: ConsentQuestions = { isMessageShown: false };

export const consent: Consent = {
  createManager({ accountId, propertyId, propertyName, campaigns }, handlers) {
    const manager = new SPConsentManager();
    const build = () => manager.build(accountId, propertyId, propertyName, campaigns);
    build();

    // The kit counts its open screens, and reports a choice only when the count is back to zero. A
    // screen that never opens, or that opens while the message is still loading, breaks the count, and
    // a withdrawal would be ignored. So wait while the kit is busy, and restart it if it is stuck.
    let status: 'busy' | 'idle' | 'open' | 'stuck' = 'busy';
    /** The privacy manager that opens as soon as the kit is idle. */
    let nextId: string | undefined;
    let authId: string;

    function change(next: typeof status) {
      status = next;
      nextId = undefined;
    }

    function openPrivacyManager(id: string) {
      const before = status;
      // The kit does not report every failure, so assume one until a screen opens.
      status = 'stuck';
      if (before === 'idle') return manager.loadGDPRPrivacyManager(id);
      nextId = id;
      if (before === 'busy') return;
      // This also restarts a kit that reports an open screen. The screen cannot be visible, because it
      // would cover the button that calls this: an iPhone does not show it above another modal. Without
      // loading the message again, the kit would save the choice without the customer's id.
      build();
      manager.loadMessage({ authId });
    }

    const subscriptions = [
      manager.onSPUIReady(() => {
        change('open');
        handlers.onUIReady();
      }),
      manager.onSPUIFinished(() => {
        // The choice is still being saved. Without a choice, Android's kit has already finished.
        if (status === 'open') change('busy');
      }),
      manager.onFinished(() => {
        const id = nextId;
        change('idle');
        handlers.onFinished();
        if (id) openPrivacyManager(id);
      }),
    ];
    // The kit cannot remove these two listeners.
    let isDisposed = false;
    manager.onAction(
      ({ actionType }) => isDisposed || handlers.onAction({ actionType: toAction(actionType) }),
    );
    manager.onError(({ name, description }) => {
      // On an error, the kit also closes its screen. This happens, for example, if the customer asks
      // for more options while offline. If they have made a choice, the screen closes before the error.
      const isChoiceLost = status === 'open' || name === 'ReportActionError';
      change('stuck');
      if (!isDisposed) handlers.onError({ description, isChoiceLost });
    });

    return {
      loadMessage(id) {
        authId = id;
        manager.loadMessage({ authId });
      },
      openPrivacyManager,
      getUserData: () => manager.getUserData().then(acceptBothFlags),
      dispose() {
        isDisposed = true;
        for (const subscription of subscriptions) subscription.remove();
        // If there is nothing to close, Android's kit throws, which would end the app.
        if (status === 'open') manager.dismissMessage();
      },
    };
  },

  // The kit renders its own screens.
  screens: { getQuestions: () => noQuestions, subscribe: () => noop, answer: noop },
};
