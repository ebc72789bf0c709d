import { ValidAppActions } from 'webPages/actions/urlAction';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import type { HeroSlideProps } from './HeroSlideBody';
import { describePosition, type HeroSlideRecord } from './slideRecord';

/** Converts slides to props. Slides with a link get a press handler that opens it. */
export function useHeroSlideProps(slides: readonly HeroSlideRecord[]): HeroSlideProps[] {
  const open = useKOVAURLHandler();

  return slides.map(({ ctaLink: url, title, ...slide }, slideIndex) => {
    const { ctaText: id, heading = '', body = '', imageUrl = '', blurHash = '' } = slide;
    const onPress =
      id && url
        ? () => open({ id, url, type: ValidAppActions.OPEN_IN_APP, heading: title })
        : undefined;
    const positionText = describePosition({ slideIndex, slideCount: slides.length });
    return { ...slide, positionText, heading, body, imageUrl, blurHash, onPress };
  });
}
