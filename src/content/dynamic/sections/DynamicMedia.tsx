import { BlockView } from './BlockView';
import { DynamicImage } from './DynamicImage';
import { DynamicVideo } from './DynamicVideo';
import type { MediaBlock } from './section';

export function DynamicMedia({ section }: { section: MediaBlock }) {
  const image = section.image?.[0];
  const video = section.video?.[0];
  return (
    <BlockView block={section}>
      {/* An empty block shows the fallback image. */}
      {(image || !video) && <DynamicImage image={image} />}
      {video && <DynamicVideo video={video} />}
    </BlockView>
  );
}
