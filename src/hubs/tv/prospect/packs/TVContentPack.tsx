import { nativeProspect } from 'config/copy/tv';
import { CmsScreenWithHeader } from 'content/frames/CmsScreenWithHeader';
import { Pod } from 'content/pod';
import type { ContentSection } from 'core/content';
import { SegmentedControl } from 'design/choices';
import { useVisitKey } from 'design/navigation/useVisitKey';
import { Section } from 'design/press';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { useState } from 'react';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { ContentPackScreen, testIDPrefix } from './ContentPackScreen';

const { cmsKey, analyticsKey } = ScreenRegistry.TV_PROSPECT_CONTENT_PACK;

/** The index of a card on the landing page is also the index of its pack on this page. */
type Params = { initialContentPackIndex?: number | string; initialContentPackHeading?: string };

const toTabLabel = (heading: string) =>
  heading === nativeProspect.orvoKids ? heading : heading.replace('Orvo', '').trim();

/** Shows all packs that customers can add, each in a tab of its own. */
export const TVContentPack = ({ route }: { route: { params?: Params } }) => (
  <ContentPacks key={useVisitKey(route.params)} {...route.params} />
);

function ContentPacks({ initialContentPackIndex = 0, initialContentPackHeading = '' }: Params) {
  const [heading, setHeading] = useState(initialContentPackHeading);
  const analyticsName = `${analyticsKey}-${toAnalyticsElement(heading)}`;

  useTrackedScreen(analyticsName);

  const mapSegmentControlSection = ({ key, heading = '', _metadata }: ContentSection) => ({
    key: _metadata?.uid ?? key,
    headingText: toTabLabel(heading),
    segmentView: <ContentPackScreen key={key} sectionKey={key} analyticsName={analyticsName} />,
    analyticsElement: toAnalyticsElement(heading),
    testID: `${testIDPrefix}-control-${heading}`,
  });

  return (
    <CmsScreenWithHeader cmsKey={cmsKey} fullPage goBack testID={`${testIDPrefix}-screen`}>
      <Pod podKey=".contentPackSegment" analyticsName={sections.additionalTVPacks}>
        {({ getSections }) => (
          <Section name={sections.screenHeader}>
            <SegmentedControl
              segments={getSections().map(mapSegmentControlSection)}
              initialIndex={Number(initialContentPackIndex)}
              onSelectionChanged={(index) => setHeading(getSections()[index]?.heading ?? '')}
              useFontScaling
              isFullPage
            />
          </Section>
        )}
      </Pod>
    </CmsScreenWithHeader>
  );
}
