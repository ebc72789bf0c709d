import { useRetryOnReturn } from 'core/loading/useRetryOnReturn';
import { Picture } from 'platform/picture';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ImageSource } from './imageSource';

type Props = { source?: ImageSource; onLoad: () => void };

/**
 * Loads a picture without showing it, so that nothing flickers if it fails. Tries a failed picture
 * again each time the customer returns.
 */
export function UnseenPicture({ source, onLoad }: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  useRetryOnReturn(() => setHasFailed(false));
  return (
    !hasFailed && (
      <Picture
        source={source}
        contentFit="contain"
        onLoad={onLoad}
        onError={() => setHasFailed(true)}
        accessibilityLabel=""
        style={styles.unseen}
      />
    )
  );
}

const styles = StyleSheet.create({
  unseen: { ...StyleSheet.absoluteFill, pointerEvents: 'none', opacity: 0 },
});
