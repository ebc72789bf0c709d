import { usePodContext } from 'content/pod/contexts';
import { resolveKey } from 'helpers/screens';
import { CmsButton, type CmsButtonProps } from './CmsButton';

/** A button of the pod around it. The key may be relative to the pod, whose values and wiring hold. */
export function PodButton(button: CmsButtonProps) {
  const { pod, key, fieldData, wiring } = usePodContext();
  const ctaKey = resolveKey(key, button.ctaKey);
  return <CmsButton ctas={pod?.cta} {...button} {...{ ctaKey, fieldData, wiring }} />;
}
