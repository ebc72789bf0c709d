import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { useEffect } from 'react';
import { Territory, TrackingData } from 'telemetry/analytics/TrackingData';

/** Adds the customer's country to every analytics hit from Home onwards. */
export function useTrackTerritory() {
  const { isUKCustomer, isAuthenticated } = useAppSelector(selectUser);
  useEffect(() => {
    if (isAuthenticated) TrackingData.territory = isUKCustomer ? Territory.GB : Territory.ROI;
  }, [isUKCustomer, isAuthenticated]);
}
