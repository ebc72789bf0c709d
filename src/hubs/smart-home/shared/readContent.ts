import type { ContentSection } from 'core/content';
import { selectFormattedMedia } from 'shop/hero/formattedMedia';
import { type URLAction, ValidAppActions } from 'webPages/actions/urlAction';

export type UrlHandler = (action: URLAction) => void;

/** Returns the press handler of a pod or section. Undefined if its button has no URL or no key. */
export function getPress({ cta }: ContentSection, urlHandler: UrlHandler) {
  const { key: id, url } = cta?.[0] ?? {};
  return id && url ? () => urlHandler({ id, url, type: ValidAppActions.OPEN_IN_APP }) : undefined;
}

export const getPicture = ({ media }: ContentSection) =>
  selectFormattedMedia(media?.[0]?.asset, media?.[0]?.asset_blurhash);

export const getPictureUrl = ({ media }: Pick<ContentSection, 'media'>) =>
  media?.[0]?.asset?.url ?? '';
