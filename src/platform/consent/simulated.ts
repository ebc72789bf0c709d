import { convertErrorToString } from 'helpers/describeFailure';
import { recorder } from 'platform/simulation/recorder';
import { type Choice, createChoiceKeeper, everyVendor, toUserData } from './createChoiceKeeper';
import type { Consent, ConsentAction, ConsentHandlers, ConsentQuestions } from './port';

const note = (what: string, details: unknown) => recorder.note('consent', what, details);

/** Asks once and stores the answer on the device. The app renders the consent screens itself. */
function createConsent(): Consent {
  const keeper = createChoiceKeeper();
  const listeners = new Set<() => void>();
  let questions: ConsentQuestions = { isMessageShown: false };
  let handlers: ConsentHandlers | undefined;

  function show(next: ConsentQuestions) {
    questions = next;
    for (const listener of listeners) listener();
  }

  const report = (failure: unknown, isChoiceLost = false) =>
    void handlers?.onError({ description: convertErrorToString(failure), isChoiceLost });

  /**
   * Continues with the stored choice, unless the manager that asked for it has been disposed of.
   */
  async function withChoice(goOn: (choice?: Choice) => void) {
    const asker = handlers;
    const reading = keeper.read();
    // If the stored choice cannot be read, continue without one. The customer can still make or
    // withdraw a choice.
    const choice = await reading.catch(() => undefined);
    if (asker === handlers) goOn(choice);
    // Reported last, because a failure before the privacy manager is open means that it will not open.
    reading.catch((failure) => report(failure));
  }

  function ask(change: Partial<ConsentQuestions>) {
    show({ ...questions, ...change });
    handlers?.onUIReady();
  }

  const openPrivacyManager = () =>
    withChoice((vendorIds = []) => ask({ privacyManager: { vendorIds } }));

  function decide(choice: Choice) {
    keeper.write(choice).catch((failure) => report(failure, true));
    show({ isMessageShown: false });
    handlers?.onFinished();
  }

  const answers: Partial<Record<ConsentAction, (vendorIds: Choice) => void>> = {
    acceptAll: () => decide(everyVendor),
    rejectAll: () => decide([]),
    saveAndExit: decide,
    showOptions: openPrivacyManager,
    pmCancel: () => show({ isMessageShown: questions.isMessageShown }),
  };

  return {
    createManager(property, ownHandlers) {
      note('build', property);
      handlers = ownHandlers;
      return {
        loadMessage(authId) {
          note('loadMessage', { authId });
          withChoice((choice) => (choice ? handlers?.onFinished() : ask({ isMessageShown: true })));
        },
        openPrivacyManager(privacyManagerId) {
          note('openPrivacyManager', { privacyManagerId });
          openPrivacyManager();
        },
        getUserData: async () => toUserData(await keeper.read()),
        dispose() {
          if (handlers !== ownHandlers) return;
          handlers = undefined;
          show({ isMessageShown: false });
        },
      };
    },

    screens: {
      getQuestions: () => questions,
      subscribe(listener) {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
      answer(actionType, vendorIds = []) {
        note('action', { actionType });
        handlers?.onAction({ actionType });
        answers[actionType]?.(vendorIds);
      },
    },
  };
}

export const consent = createConsent();
