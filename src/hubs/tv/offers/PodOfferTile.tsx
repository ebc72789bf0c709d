import { tv } from 'config/copy/tv';
import { Pod, type PodHelpers } from 'content/pod';
import { StylableSection } from 'design/press';
import { elements, sections } from 'helpers/analyticsKeys';
import { OfferTile } from 'shop/catalogue/OfferTile';
import { useVendraNavigation } from 'webPages/actions/catalogue/useVendraNavigation';

type Props = {
  podKey: string;
  section: string;
  imageKey: string;
  logoKey: string;
  analyticsElement: string;
  onPress(pod: PodHelpers): void;
  testID?: string;
};

/** Renders an offer with the text and pictures of a pod on the hub's content page. */
export const PodOfferTile = ({ podKey, section, imageKey, logoKey, testID, ...press }: Props) => (
  <Pod podKey={podKey}>
    {(pod) => {
      const { heading, sub_heading } = pod.getText();
      if (!heading && !sub_heading) return null;
      return (
        <StylableSection name={section} marginTopSize="l" showGutter isAnimated testID={testID}>
          <OfferTile
            title={heading}
            subtitle={sub_heading}
            image={{ uri: pod.getMediaUrl(imageKey) }}
            logo={{ uri: pod.getMediaUrl(logoKey) }}
            logoCaption={pod.getMedia(logoKey)?.caption}
            analyticsElement={press.analyticsElement}
            onPress={() => press.onPress(pod)}
          />
        </StylableSection>
      );
    }}
  </Pod>
);

/** Advertises the smart TV, which is not in the catalogue. */
export function LumiraCard() {
  const { nav } = useVendraNavigation();
  const testID = 'vendra-move-to-lumira-card';
  return (
    <PodOfferTile
      podKey="move-to-lumira-tile"
      section={sections.moveToLumiraTile}
      imageKey="move-to-lumira-hero"
      logoKey="orvo-lumira-image"
      analyticsElement={elements.orvoLumiraTile}
      onPress={({ getCtaURL }) =>
        nav({ url: getCtaURL('move-to-lumira-cta'), title: tv.title, testID: `${testID}-cta` })
      }
      testID={testID}
    />
  );
}
