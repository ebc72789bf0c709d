import { deepClone } from 'helpers/values';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VectorAnimationProps } from './VectorAnimation';

export function VectorAnimation({ source, style, testID }: VectorAnimationProps) {
  const place = useRef<View>(null);

  useEffect(() => {
    let stop = () => {};
    let isGone = false;

    import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
      const container: unknown = place.current;
      if (isGone || !(container instanceof HTMLElement)) return;
      // The player changes the data that it plays, so it needs a copy.
      const animation = player.loadAnimation({ container, animationData: deepClone(source) });
      stop = () => animation.destroy();
    });

    return () => {
      isGone = true;
      stop();
    };
  }, [source]);

  return <View ref={place} aria-hidden style={style} testID={testID} />;
}
