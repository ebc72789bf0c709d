import { BroadbandAdvancedSecurityStatus as Status } from 'core/gateway/schema';
import {
  type CorvAdvancedSecurityQuery,
  useCorvAdvancedSecurityQuery,
} from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { useToggleAdvancedSecurityMutation } from 'core/operations/homeWifi/toggleAdvancedSecurity.generated';
import { steps, useFetch, useNetworkChange } from '../../network/changes';

const activeStates: readonly unknown[] = [Status.EnablementStarted, Status.Enabled];

export const useActivateSecurity = () =>
  useNetworkChange(useToggleAdvancedSecurityMutation, {
    fetch: useFetch<CorvAdvancedSecurityQuery>(useCorvAdvancedSecurityQuery),
    isMade: ({ broadband }) => activeStates.includes(broadband?.advancedSecurity?.status),
    onSuccess: [
      ({ data }) => {
        const response = data?.broadband?.advancedSecurity?.toggleAdvancedSecurity;
        if (response?.success === false) throw new Error('Advanced security is still off');
      },
      steps.inBackground(steps.refetch(useCorvAdvancedSecurityQuery.getKey())),
    ],
  });
