import type { ContentMedia } from 'core/content';
import { CachedImage } from 'design/images';
import { elements, sections } from 'helpers/analyticsKeys';

type Props = { media?: ContentMedia; testID: string };

/** The tiles that the pages for non-members report: only the picture at the top. */
export const heroOnlyReport = {
  tiles: [{ key: sections.hero, value: { analyticsElement: elements.default } }],
};

const size = { height: 210 };

export function HeaderImage({ media, testID }: Props) {
  const { url, description } = media?.asset ?? {};
  if (!url) return null;
  return (
    <CachedImage
      source={{ uri: url }}
      caption={description}
      resizeMode="cover"
      style={size}
      testID={testID}
    />
  );
}
