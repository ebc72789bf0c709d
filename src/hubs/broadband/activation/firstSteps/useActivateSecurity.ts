import { failures } from 'config/copy/homeWifi/errors';
import { BroadbandAdvancedSecurityStatus as Status } from 'core/gateway/schema';
import {
  type CorvAdvancedSecurityQuery,
  useCorvAdvancedSecurityQuery,
} from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { useToggleAdvancedSecurityMutation } from 'core/operations/homeWifi/toggleAdvancedSecurity.generated';
import { steps, useFetch, useNetworkChange } from '../../network/changes';

const activeStates: readonly unknown[] = [Status.EnablementStarted, Status.Enabled];

export function useActivateSecurity() {
  const activate = useToggleAdvancedSecurityMutation();
  return useNetworkChange({
    name: 'advanced security',
    failure: failures.activateSecurity,
    fetch: useFetch<CorvAdvancedSecurityQuery>(useCorvAdvancedSecurityQuery),
    async send(variables: Record<string, never>) {
      const { broadband } = await activate.mutateAsync(variables);
      const response = broadband?.advancedSecurity?.toggleAdvancedSecurity;
      if (response?.success === false) throw new Error('Advanced security is still off');
    },
    isMade: ({ broadband }) => activeStates.includes(broadband?.advancedSecurity?.status),
    onSuccess: [steps.inBackground(steps.refetch(useCorvAdvancedSecurityQuery.getKey()))],
  });
}
