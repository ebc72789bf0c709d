import { Section } from 'design/press';
import type { PropsWithChildren } from 'react';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';

type Props = PropsWithChildren<{ screen: string; section: string }>;

/** Tracks each visit to a step, and sets the analytics section for presses in the step. */
export function TrackedStep({ screen, section, children }: Props) {
  useTrackedScreen(screen);
  return <Section name={section}>{children}</Section>;
}
