import { failures } from 'config/copy/homeWifi/errors';
import { BroadbandAdvancedSecurityStatus as Status } from 'core/gateway/schema';
import {
  type CorvAdvancedSecurityQuery,
  useCorvAdvancedSecurityQuery,
} from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { useToggleAdvancedSecurityMutation } from 'core/operations/homeWifi/toggleAdvancedSecurity.generated';
import { useFetch, useNetworkChange } from '../../network/changes';

const activeStates: readonly unknown[] = [Status.EnablementStarted, Status.Enabled];

export const useActivateSecurity = () =>
  useNetworkChange({
    name: 'advanced security',
    failure: failures.activateSecurity,
    fetch: useFetch<CorvAdvancedSecurityQuery>(useCorvAdvancedSecurityQuery),
    send: useToggleAdvancedSecurityMutation().mutateAsync,
    isMade: ({ broadband }) => activeStates.includes(broadband?.advancedSecurity?.status),
  });
