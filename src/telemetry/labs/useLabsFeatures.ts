import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useQuery } from 'core/gateway/cache/useQuery';
import { getLabsFeatures } from 'core/signIn/appServices';
import { useAppSelector } from 'core/store';
import { LabsFeature } from 'core/store/labsPreferencesSlice';
import { isRecord } from 'helpers/values';
import { useMemo } from 'react';

export type LabsFeatures = Partial<Record<LabsFeature, boolean>>;

const features = Object.values(LabsFeature);

export const isLabsFeature = (key: unknown): key is LabsFeature =>
  features.some((feature) => feature === key);

/** True if the response is valid. One unknown feature or one non-boolean value makes it invalid. */
export const responseIsLabsFeaturesAvailable = (response: unknown): response is LabsFeatures =>
  isRecord(response) &&
  Object.entries(response).every(
    ([key, value]) => isLabsFeature(key) && typeof value === 'boolean',
  );

/**
 * Returns the trial features that are available to the customer, and whether they have enabled each
 * one.
 */
export function useLabsFeatures(): LabsFeatures {
  const accessToken = useAppSelector(({ auth }) => auth.oAuth2Tokens?.accessToken);
  const trackingId = useAppSelector(({ auth }) => auth.tokens?.profile?.tracking_id);
  const choices = useAppSelector(({ labsPreferences }) => labsPreferences);
  const traceUtilities = useDataLayer();

  const { data, isError } = useQuery({
    queryKey: ['GetLabsFeatures', trackingId],
    enabled: Boolean(trackingId),
    async queryFn() {
      const response = await getLabsFeatures({ accessToken, trackingId, traceUtilities });
      if (responseIsLabsFeaturesAvailable(response)) return response;
      throw new Error('labs features response is not in valid format');
    },
  });
  const offered = isError ? undefined : data;

  return useMemo(
    () =>
      Object.fromEntries(
        Object.entries(choices).filter(([key]) => isLabsFeature(key) && offered?.[key]),
      ),
    [choices, offered],
  );
}
