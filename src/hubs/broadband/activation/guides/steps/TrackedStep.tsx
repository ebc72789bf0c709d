import { Section } from 'design/press';
import type { PropsWithChildren } from 'react';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';

type Props = PropsWithChildren<{ screen: string; section: string }>;

/** Reports each visit to a step, and names the section of the presses in it. */
export function TrackedStep({ screen, section, children }: Props) {
  useTrackedScreen(screen);
  return <Section name={section}>{children}</Section>;
}
