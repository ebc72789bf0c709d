import { usePodContext } from 'content/pod/contexts';
import { resolveKey } from 'helpers/screens';
import { CmsButton, type CmsButtonProps } from './CmsButton';

/** Renders a button of the surrounding pod. The key can be relative to the pod. */
export function PodButton(button: CmsButtonProps) {
  const { pod, key, fieldData, wiring } = usePodContext();
  const ctaKey = resolveKey(key, button.ctaKey);
  return <CmsButton ctas={pod?.cta} {...button} {...{ ctaKey, fieldData, wiring }} />;
}
