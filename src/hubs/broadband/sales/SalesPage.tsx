import { broadband } from 'config/copy/broadband';
import { CmsScreenWithHero } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod } from 'content/pod';
import { SalesChannel } from 'core/gateway/schema';
import { type Row, Rows } from 'design/lists/Rows';
import { elements, hubs, sections } from 'helpers/analyticsKeys';
import type { ReactElement } from 'react';
import { ProductRecommendation } from 'shop/recommendation/ProductRecommendation';
import { RECOMMENDATION_CONTEXT } from 'shop/recommendation/recommendationContexts';
import { useProductRecommendation } from 'shop/recommendation/useProductRecommendation';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { Legals } from './pieces/SmallPrint';

/**
 * The sections of a sales page from top to bottom. `member` is the feature flag that shows the
 * section.
 */
export type Story<Features> = readonly { member: keyof Features & string; section: ReactElement }[];

type Props<Features> = {
  entry: { name: string; cmsKey: string; analyticsKey: string };
  /** The feature flags of the sections. */
  features: Partial<Features>;
  story: Story<Features>;
  recommendation: { isOn: boolean; testID: string };
};

/** How many sections fit on the first screen below the hero image. The others render later. */
const EARLY_SECTIONS = 2;

/**
 * The Broadband tab for people without broadband: the sections of their country, a recommendation
 * and the legal terms.
 */
export function SalesPage<Features extends { hero: boolean; legals: boolean }>({
  entry,
  features,
  story,
  recommendation,
}: Props<Features>) {
  const card = useProductRecommendation(recommendation.isOn);
  useHubReport(
    hubs.broadband,
    entry.analyticsKey,
    !card.shouldWaitForRecommendationTileToLoad && { tiles: card.recommendationTileData },
  );

  const rows: Row[] = [
    ...story.map(({ member, section }, position) => ({
      key: member,
      startsBelowFold: position === EARLY_SECTIONS,
      when: features[member],
      element: section,
    })),
    {
      key: 'recommendation',
      when: recommendation.isOn,
      section: { name: sections.nbaBroadbandProspect, showGutter: false, marginTopSize: 'none' },
      element: (
        <ProductRecommendation
          analyticsSection={sections.nbaBroadbandProspect}
          optionalLinkAnalyticsElement={elements.nbaBroadbandProspectOptionalLink}
          channel={SalesChannel.Orvoapp}
          context={RECOMMENDATION_CONTEXT.PROSPECT_BB_DEALS}
          onLoad={card.onRecommendationTileLoad}
          testID={recommendation.testID}
        />
      ),
    },
    {
      key: 'legals',
      when: features.legals,
      section: { name: sections.legal },
      element: <Legals />,
    },
  ];

  return (
    <CmsScreenWithHero
      cmsKey={entry.cmsKey}
      title={broadband.title}
      profilerId={entry.name}
      hasPaddingBottom
      hero={
        features.hero && (
          <Pod podKey=".hero">
            <PodImage mediaKey=".image" />
          </Pod>
        )
      }
      testID="broadband-prospect-title"
    >
      <Rows rows={rows} />
    </CmsScreenWithHero>
  );
}
