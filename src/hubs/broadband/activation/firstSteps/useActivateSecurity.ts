import { useCorvAdvancedSecurityQuery } from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { useToggleAdvancedSecurityMutation } from 'core/operations/homeWifi/toggleAdvancedSecurity.generated';
import { steps, useNetworkChange } from '../../network/changes';

export const useActivateSecurity = () =>
  useNetworkChange(useToggleAdvancedSecurityMutation, {
    onSuccess: [
      ({ data }) => {
        const response = data.broadband?.advancedSecurity?.toggleAdvancedSecurity;
        if (response?.success === false) throw new Error('Advanced security is still off');
      },
      steps.inBackground(steps.refetch(useCorvAdvancedSecurityQuery.getKey())),
    ],
  });
