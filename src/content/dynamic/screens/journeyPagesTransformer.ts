import { getJourneyTarget, type Journey, type PageEntry } from '../dynamicContent';

/**
 * Returns the pages of a journey's article. If the article has no pages, returns a single page made
 * from the journey's tile.
 */
export function journeyPagesTransformer(journey?: Journey | null): readonly PageEntry[] {
  const pages = getJourneyTarget(journey)?.article?.[0]?.pages ?? [];
  if (pages.length > 0 || !journey?.new_tile) return pages;

  const { image, blur_hash, focal_point, title, title_texture, body } = journey.new_tile;
  const label = (name: string) => ({
    alignment: 'center',
    _metadata: { uid: `${image?.uid}_${name}` },
  });
  const content = [
    { media_new: { image: [{ image, blurhash: blur_hash, focal_point, caption: title }] } },
    { label: { ...label('title'), text: title, font_style: 'body_1', texture: title_texture } },
    { label: { ...label('body'), text: body, font_style: 'body_3', texture: [] } },
  ];
  return [{ page: { _metadata: { uid: 'uid' }, content } }];
}
