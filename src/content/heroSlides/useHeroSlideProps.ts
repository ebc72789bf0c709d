import { ValidAppActions } from 'web/actions/urlAction';
import { useKOVAURLHandler } from 'web/actions/useKOVAURLHandler';
import type { HeroSlideProps } from './HeroSlideBody';
import type { HeroSlideRecord } from './slideRecord';

/** Turns each slide's link into its press. */
export function useHeroSlideProps(slides: readonly HeroSlideRecord[]): HeroSlideProps[] {
  const open = useKOVAURLHandler();

  return slides.map(({ ctaLink: url, title, ...slide }) => {
    const { ctaText: id, heading = '', body = '', imageUrl = '', blurHash = '' } = slide;
    const onPress =
      id && url
        ? () => open({ id, url, type: ValidAppActions.OPEN_IN_APP, heading: title })
        : undefined;
    return { ...slide, heading, body, imageUrl, blurHash, onPress };
  });
}
