import { CmsPageVariantContext } from 'content/page/CmsPageVariantContext';
import { useMissingContentLog } from 'content/page/MissingContent';
import { useContext, useMemo } from 'react';
import { usePodContext } from './contexts';
import { type PodField, processText } from './processText';

/**
 * Returns a text field of the surrounding pod with its placeholders replaced, for components that
 * take text as a prop.
 */
export function usePodText(field: PodField, { optional = false } = {}) {
  const { cmsIsLoading } = useContext(CmsPageVariantContext);
  const { pod, key, fieldData } = usePodContext();
  const text = useMemo(() => processText(pod, field, fieldData), [pod, field, fieldData]);

  const isMissing = !text && !optional && !cmsIsLoading;
  useMissingContentLog(isMissing && `CCv2 PodText had no text for ${field}: ${key}`);
  return text;
}
