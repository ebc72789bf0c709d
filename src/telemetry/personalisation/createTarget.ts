import { onlineManager, type QueryClient, type QueryKey } from '@tanstack/react-query';
import { getSignInSignal } from 'core/session/currentSignIn';
import type { RootState } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { noop } from 'helpers/values';
import { personalisation } from 'platform/personalisation';
import type { LocationRequest } from 'platform/personalisation/port';
import { getAdobeTargetLocations } from './adobeTargetLocations';
import type { ProfileParameters, TargetLocation } from './useTarget';

const DEFAULT_CONTENT = 'default_content';

function requireConnection() {
  if (!onlineManager.isOnline()) throw new Error('The device is offline');
}

/**
 * Rejects if the device is offline, or loses its connection before the response. The service's kit would
 * respond with the default content instead, as if the service had chosen nothing for the customer.
 */
async function ask(requests: readonly LocationRequest[]) {
  requireConnection();
  const contents = await personalisation.retrieve(requests);
  requireConnection();
  return contents;
}

/**
 * Fetches the content that the personalisation service chooses for a customer. Sends no requests
 * without consent.
 */
export function createTarget(
  customerId: string,
  queryClient: QueryClient,
  getAppState: () => RootState,
) {
  const queryKey: QueryKey = ['Personalisation', customerId];
  let displayed: Set<string> | undefined;

  const hasConsent = () => selectUserConsents(getAppState()).adobeTargetConsent;

  async function retrieve(names: readonly string[]): Promise<TargetLocation[]> {
    const signIn = getSignInSignal();
    personalisation.setCustomerId(customerId);
    const contents = await ask(names.map((name) => ({ name, defaultContent: DEFAULT_CONTENT })));
    if (!signIn.aborted && hasConsent()) {
      personalisation.updatePropositions(getAdobeTargetLocations());
    }
    return names.map((mbox, index) => {
      const content = contents[index];
      return { mbox, content: content && content !== DEFAULT_CONTENT ? content : undefined };
    });
  }

  /**
   * Sends attributes of the customer. Returns whether the personalisation service accepted them.
   */
  async function write(name: string, profileParameters: ProfileParameters) {
    if (!hasConsent()) return false;
    try {
      personalisation.setCustomerId(customerId);
      await ask([{ name, defaultContent: DEFAULT_CONTENT, profileParameters }]);
      return true;
    } catch {
      return false;
    }
  }

  async function refreshTargetData(names: readonly string[]) {
    if (!hasConsent()) return;
    const fetched = await retrieve(names).catch(noop);
    if (!fetched) return;
    queryClient.setQueryData<TargetLocation[]>(queryKey, (locations) =>
      locations?.map((location) => fetched.find(({ mbox }) => mbox === location.mbox) ?? location),
    );
  }

  function sendDisplayed() {
    if (displayed && hasConsent()) personalisation.reportDisplayed([...displayed]);
    displayed = undefined;
  }

  return {
    query: {
      queryKey,
      queryFn: () => retrieve(getAdobeTargetLocations()),
      // Screens wait for the first response, so let it fail at once.
      retry: false,
      networkMode: 'always',
    } as const,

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

      refreshTargetData,

      updateTargetData(name: string, parameters: ProfileParameters, names = [name]) {
        const isAccepted = write(name, parameters);
        refreshTargetData(names);
        return isAccepted;
      },
    },
  };
}
