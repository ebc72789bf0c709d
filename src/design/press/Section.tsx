import { KovaRemoteConfig } from 'config/remote';
import type { PropsWithChildren } from 'react';
import { AnalyticsSectionProvider } from './AnalyticsSectionProvider';
import { AnimatedSubsection } from './AnimatedSubsection';
import { DataRefetchProvider } from './DataRefetchProvider';

export type SectionProps = PropsWithChildren<{
  /** The analytics name of this part of the screen. */
  name: string;
  /** Refetches the section's data after a press on one of its elements. */
  onFocusRefetch?: () => void;
}>;

export function Section({ name, onFocusRefetch, children }: SectionProps) {
  const section = <AnalyticsSectionProvider section={name}>{children}</AnalyticsSectionProvider>;
  return KovaRemoteConfig.VANTOR_REFETCH_ENABLED && onFocusRefetch ? (
    <DataRefetchProvider onFocusRefetch={onFocusRefetch}>{section}</DataRefetchProvider>
  ) : (
    section
  );
}

/** @reserved Agreed with the operator, but not used yet. */
export const AnimatedSection = (section: SectionProps) => (
  <AnimatedSubsection>
    <Section {...section} />
  </AnimatedSubsection>
);
