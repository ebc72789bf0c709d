import { isDefined, noop } from 'helpers/values';
import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';

export type TrackSectionAction = (
  analyticsElement?: string,
  analyticsPosition?: number,
  analyticsDescription?: string,
) => void;

type SectionCtx = { section?: string; trackSectionAction: TrackSectionAction };

const SectionContext = createContext<SectionCtx>({ trackSectionAction: noop });

export const useSectionCtx = () => useContext(SectionContext);

/** Tracks presses on the elements inside it under the section's name. */
export function AnalyticsSectionProvider({
  section,
  children,
}: PropsWithChildren<{ section: string }>) {
  const { trackPress } = useAnalytics();
  const context = useMemo<SectionCtx>(
    () => ({
      section,
      trackSectionAction(element, position, description) {
        const place = isDefined(position) ? `${section}:p${position}` : section;
        trackPress(place, element, {}, description);
      },
    }),
    [section, trackPress],
  );
  return <SectionContext value={context}>{children}</SectionContext>;
}
