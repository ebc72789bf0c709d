import type { ContentMedia } from 'core/content';
import { noop } from 'helpers/values';
import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/**
 * Returns a logo's aspect ratio once it has been measured. SVGs are not measured, because they
 * scale to any box.
 */
export function useLogoShape(logo?: ContentMedia) {
  const url = logo?.asset?.content_type === 'image/svg+xml' ? undefined : logo?.asset?.url;
  const [measured, setMeasured] = useState<{ url: string; shape: number }>();

  useEffect(() => {
    if (!url) return;
    let isWanted = true;
    Image.getSize(
      url,
      (width, height) => isWanted && height > 0 && setMeasured({ url, shape: width / height }),
      noop,
    );
    return () => {
      isWanted = false;
    };
  }, [url]);

  return measured?.url === url ? measured?.shape : undefined;
}
