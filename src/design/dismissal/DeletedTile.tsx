import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

const SHRINK_DURATION = 300;

/** Renders the gap of a deleted tile, and shrinks it until the next tile is in place. */
export function DeletedTile({ tileWidth }: { tileWidth: number }) {
  const isMotionReduced = useIsMotionReduced();
  const [width] = useState(() => new Animated.Value(tileWidth));
  const [isClosed, setIsClosed] = useState(isMotionReduced);

  useEffect(() => {
    const shrinking = Animated.timing(width, {
      toValue: 0,
      duration: SHRINK_DURATION,
      useNativeDriver: false,
    });
    shrinking.start(({ finished }) => finished && setIsClosed(true));
    return shrinking.stop;
  }, [width]);

  return (
    <Animated.View style={{ width, display: isClosed ? 'none' : 'flex' }} testID="deleted-tile" />
  );
}
