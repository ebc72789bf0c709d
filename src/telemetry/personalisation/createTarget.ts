import { rememberSignIn } from 'core/session/signInNumber';
import type { RootState } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { noop } from 'helpers/values';
import { personalisation } from 'platform/personalisation';
import { getAdobeTargetLocations } from './adobeTargetLocations';
import type { ProfileParameters, TargetLocation } from './useTarget';

const DEFAULT_CONTENT = 'default_content';

export type TargetState = {
  locations: readonly TargetLocation[];
  isLoading: boolean;
  isError: boolean;
};
type Combine = (
  fetched: TargetLocation[],
  locations: TargetState['locations'],
) => TargetState['locations'];

const initialState: TargetState = { locations: [], isLoading: true, isError: false };

const replace: Combine = (fetched) => fetched;

const merge: Combine = (fetched, locations) =>
  locations.map((location) => fetched.find(({ mbox }) => mbox === location.mbox) ?? location);

async function retrieve(names: readonly string[]): Promise<TargetLocation[]> {
  const contents = await personalisation.retrieve(
    names.map((name) => ({ name, defaultContent: DEFAULT_CONTENT })),
  );
  return names.map((mbox, index) => {
    const content = contents[index];
    return { mbox, content: content && content !== DEFAULT_CONTENT ? content : undefined };
  });
}

/**
 * Fetches and holds the content that the personalisation service chooses for the customer. Sends no
 * requests without consent.
 */
export function createTarget(getAppState: () => RootState) {
  let state = initialState;
  const listeners = new Set<() => void>();
  let displayed: Set<string> | undefined;

  const hasConsent = () => selectUserConsents(getAppState()).adobeTargetConsent;

  const sendCustomerId = () =>
    personalisation.setCustomerId(getAppState().auth.tokens?.profile?.tracking_id ?? '');

  function change(changes: Partial<TargetState>) {
    state = { ...state, ...changes };
    for (const listener of listeners) listener();
  }

  async function fetchLocations(names: readonly string[], combine: Combine) {
    if (!hasConsent()) return change({ isLoading: false });

    const isSameSignIn = rememberSignIn();
    change({ isLoading: true });
    sendCustomerId();
    const fetched = await retrieve(names).catch(noop);
    if (!isSameSignIn()) return;
    if (!fetched) return change({ isLoading: false, isError: true });

    change({ locations: combine(fetched, state.locations), isLoading: false, isError: false });
    if (hasConsent()) personalisation.updatePropositions(state.locations.map(({ mbox }) => mbox));
  }

  /**
   * Sends attributes of the customer. Returns whether the personalisation service accepted them.
   */
  async function write(name: string, profileParameters: ProfileParameters) {
    if (!hasConsent()) return false;
    try {
      sendCustomerId();
      return personalisation
        .retrieve([{ name, defaultContent: DEFAULT_CONTENT, profileParameters }])
        .then(
          () => true,
          () => false,
        );
    } catch {
      change({ isError: true });
      return false;
    }
  }

  function sendDisplayed() {
    if (displayed && hasConsent()) personalisation.reportDisplayed([...displayed]);
    displayed = undefined;
  }

  return {
    getState: () => state,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },

    reset() {
      displayed = undefined;
      personalisation.setCustomerId('');
      change(initialState);
    },

    /**
     * Reports locations as displayed. Screens read them while rendering, so they are collected and
     * reported together afterwards.
     */
    markDisplayed(locations: readonly TargetLocation[]) {
      if (!displayed) setTimeout(sendDisplayed);
      displayed ??= new Set();
      for (const { mbox } of locations) displayed.add(mbox);
    },

    writers: {
      mutateTargetField: (name: string, parameters: ProfileParameters) =>
        void write(name, parameters),

      setTargetData: async (enabled: boolean) =>
        enabled ? fetchLocations(getAdobeTargetLocations(), replace) : change({ isLoading: false }),

      async refreshTargetData(names: readonly string[]) {
        if (!hasConsent()) return;
        const isSameSignIn = rememberSignIn();
        const fetched = await retrieve(names).catch(noop);
        if (fetched && isSameSignIn()) change({ locations: merge(fetched, state.locations) });
      },

      updateTargetData(name: string, parameters: ProfileParameters, names?: readonly string[]) {
        const isAccepted = write(name, parameters);
        fetchLocations(names ?? [name], merge);
        return isAccepted;
      },
    },
  };
}
