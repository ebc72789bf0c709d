import { useForm } from 'design/forms/useForm';
import { useState } from 'react';
import type { Hub } from '../../network/model';
import { ipAddressSchema } from './ipAddressSchema';

/**
 * Holds the toggle and the host number as the customer has set them. The toggle follows the hub if
 * another phone switches the DMZ on or off.
 */
export function useDmzForm(hub?: Hub | null) {
  const { isEnabled: isOnAtHub = false, hostId = '' } = hub?.dmz ?? {};
  const form = useForm(ipAddressSchema(hub?.hostId), { hostIdNumber: hostId });
  /** What the customer has chosen. Undefined while the toggle shows the state of the hub. */
  const [chosen, setIsEnabled] = useState<boolean>();
  const isEnabled = chosen ?? isOnAtHub;

  const [wasOnAtHub, setWasOnAtHub] = useState(isOnAtHub);
  if (wasOnAtHub !== isOnAtHub) {
    setWasOnAtHub(isOnAtHub);
    setIsEnabled(undefined);
  }

  const { hostIdNumber } = form.values;
  const setHostIdNumber = (digits: string) => form.setValue('hostIdNumber', digits);
  const isComplete = form.isDirty && form.isValid && hostIdNumber !== '' && !!hub?.ipAddress;

  return {
    isOnAtHub,
    isEnabled,
    hostIdNumber,
    error: form.errors.hostIdNumber,
    hasChanges: form.isDirty || isEnabled !== isOnAtHub,
    /** Undefined until the customer has entered a new and complete address. */
    newAddress: isComplete ? hub.createNetworkIpAddress(hostIdNumber) : undefined,
    setIsEnabled,
    setHostIdNumber,
    /** Sets the toggle and discards the typed number. */
    resetTo(isOn: boolean) {
      setIsEnabled(isOn);
      setHostIdNumber(hostId);
    },
  };
}
