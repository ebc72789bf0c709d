import type { ContentMedia } from 'core/content';
import { noop } from 'helpers/values';
import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** A logo's width over its height, once it has been measured. A drawing fits any box unmeasured. */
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
