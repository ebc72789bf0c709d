import { usePodSection } from 'content/pod/contexts';
import { resolveKey } from 'helpers/screens';
import { CmsButton, type CmsButtonProps } from './CmsButton';

/** Renders a button of the surrounding section. The key can be relative to the section. */
export function SectionButton(button: CmsButtonProps) {
  const { section, key, fieldData, wiring } = usePodSection();
  const ctaKey = resolveKey(section?.key ?? key, button.ctaKey);
  return <CmsButton ctas={section?.cta} {...{ fieldData, wiring }} {...button} ctaKey={ctaKey} />;
}
