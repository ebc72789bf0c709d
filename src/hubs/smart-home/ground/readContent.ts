import type { ContentSection } from 'core/content';
import { selectFormattedMedia } from 'shop/hero/formattedMedia';
import { type URLAction, ValidAppActions } from 'web/actions/urlAction';

export type UrlHandler = (action: URLAction) => void;

/** What a press on a pod or section does. Without an address and a key there is none. */
export function getPress({ cta }: ContentSection, urlHandler: UrlHandler) {
  const { key: id, url } = cta?.[0] ?? {};
  return id && url ? () => urlHandler({ id, url, type: ValidAppActions.OPEN_IN_APP }) : undefined;
}

export const getPicture = ({ media }: ContentSection) =>
  selectFormattedMedia(media?.[0]?.asset, media?.[0]?.asset_blurhash);

export const getPictureUrl = ({ media }: Pick<ContentSection, 'media'>) =>
  media?.[0]?.asset?.url ?? '';
