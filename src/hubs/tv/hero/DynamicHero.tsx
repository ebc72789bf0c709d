import { HeroSlide } from 'content/heroSlides/HeroSlide';
import { Section } from 'design/press';
import { sections, UNTITLED_ANALYTICS_ELEMENT } from 'helpers/analyticsKeys';
import { useEffect } from 'react';
import { View } from 'react-native';
import { DynamicHero as ProductPageHero } from 'shop/hero/DynamicHero';
import type { HeroContents } from 'shop/hero/heroContents';
import { useDeepLinkHandler } from 'webPages/links/useDeepLinkHandler';
import type { SectionTrackingData } from '../shared/sectionTiles';
import { DynamicHeroBehaviours } from './heroChoice';

type Props = {
  contents: HeroContents;
  analyticsElement: string;
  personalisation: string;
  onLoad(shown: SectionTrackingData): void;
};

/** Renders the picture or the video that was chosen for the customer. */
export function DynamicHero({ contents, analyticsElement, personalisation, onLoad }: Props) {
  const follow = useDeepLinkHandler();
  const { heading, bodyText, ctaText, ctaUrl, media, posterImage } = contents;

  useEffect(() => {
    onLoad({ sectionName: sections.heroDynamicStatic, trackingData: [{ analyticsElement }] });
  }, [onLoad, analyticsElement]);

  if (!personalisation.startsWith(`${DynamicHeroBehaviours.VIDEO}:`)) {
    return (
      <Section name={sections.heroDynamicStatic}>
        <ProductPageHero {...contents} ctaAnalyticsElement={analyticsElement} />
      </Section>
    );
  }

  // The default section may contain a picture, which the video player cannot show.
  const isPicture = media?.contentType?.startsWith('image/');
  return (
    // Without this wrapper, the slide would grow to fill the page.
    <View>
      <HeroSlide
        {...{ heading, posterImage }}
        {...{ [isPicture ? 'imageUrl' : 'videoUrl']: media?.source.uri }}
        body={bodyText}
        ctaText={ctaText || undefined}
        aspectRatio={1}
        onPress={ctaUrl ? () => follow(ctaUrl) : undefined}
        analyticsElement={analyticsElement || UNTITLED_ANALYTICS_ELEMENT}
        accessibilityLabel={`tv-screen-${ctaText}-hero`}
      />
    </View>
  );
}
