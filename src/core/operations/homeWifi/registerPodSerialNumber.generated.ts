/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/homeWifiHooks';
import { useCorvRequest } from 'core/gateway/request';
export type RegisterPodSerialNumberMutationVariables = Exact<{
  serialNumber: string;
}>;


export type RegisterPodSerialNumberMutation = { broadband: { wirelessInternetHub: { addWirelessExtender: { name: string | null, reference: string } | null } | null } | null };



export const RegisterPodSerialNumberDocument = `
    mutation registerPodSerialNumber($serialNumber: String!) {
  broadband {
    wirelessInternetHub {
      addWirelessExtender(serialNumber: $serialNumber) {
        name
        reference
      }
    }
  }
}
    `;

export const useRegisterPodSerialNumberMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<RegisterPodSerialNumberMutation, TError, RegisterPodSerialNumberMutationVariables, TContext>) => {
    
    return useMutation<RegisterPodSerialNumberMutation, TError, RegisterPodSerialNumberMutationVariables, TContext>(
      {
    mutationKey: ['registerPodSerialNumber'],
    mutationFn: useCorvRequest<RegisterPodSerialNumberMutation, RegisterPodSerialNumberMutationVariables>(RegisterPodSerialNumberDocument),
    ...options
  }
    )};

useRegisterPodSerialNumberMutation.getKey = () => ['registerPodSerialNumber'];
