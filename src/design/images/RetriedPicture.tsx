import { useRetryOnReturn } from 'core/loading/useRetryOnReturn';
import { Picture } from 'platform/picture';
import { type ComponentProps, useState } from 'react';

type Props = Pick<
  ComponentProps<typeof Picture>,
  'source' | 'style' | 'tintColor' | 'onLoad' | 'testID'
>;

/** Renders a picture, or nothing if it fails. Tries again each time the customer returns. */
export function RetriedPicture(props: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  useRetryOnReturn(() => setHasFailed(false));
  return (
    !hasFailed && (
      <Picture
        {...props}
        contentFit="contain"
        onError={() => setHasFailed(true)}
        accessibilityLabel=""
      />
    )
  );
}
