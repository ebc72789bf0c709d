import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { useEffect } from 'react';
import { Territory, TrackingData } from 'telemetry/analytics/TrackingData';

/** From Home on, every hit names the customer's country. */
export function useTrackTerritory() {
  const { isUKCustomer, isAuthenticated } = useAppSelector(selectUser);
  useEffect(() => {
    if (isAuthenticated) TrackingData.territory = isUKCustomer ? Territory.GB : Territory.ROI;
  }, [isUKCustomer, isAuthenticated]);
}
