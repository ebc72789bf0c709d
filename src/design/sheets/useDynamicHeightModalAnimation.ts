import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { elements, sections } from 'helpers/analyticsKeys';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { getDraggedSheet, isDraggedClosed } from './sheetGeometry';
import { useMove } from './useMove';

const FADING_DURATION = 200;
const MOVE_DURATION_SHORT = 250;

type Callback = () => void;

export type SheetMovements = {
  /** The height of the previous sheet, from which this sheet starts. */
  previousHeight?: number;
  /** Turns true to fade out the content before another sheet opens. */
  shouldFadeOut?: boolean;
  /** Turns true to return to the previous sheet's height before going back. */
  shouldResizeToPrevious?: boolean;
  onHeightRestoredEnd?: Callback;
  onFadeOutEnd?: Callback;
  onHeightRevertEnd?: Callback;
};

type Options = SheetMovements & { visibleHeight: number; onMinimised: Callback };

export function useDynamicHeightModalAnimation({
  visibleHeight,
  previousHeight = 0,
  shouldFadeOut = false,
  shouldResizeToPrevious = false,
  onHeightRestoredEnd,
  onFadeOutEnd,
  onHeightRevertEnd,
  onMinimised,
}: Options) {
  const { isFocused } = useNavigation();
  const { trackPress } = useAnalytics();
  const move = useMove();
  /** How far the sheet rises above the bottom edge of the screen. At 0, the sheet is hidden. */
  const lift = useSharedValue(previousHeight);
  const dimming = useSharedValue(previousHeight ? 1 : 0);
  const contentOpacity = useSharedValue(0);
  const isLeaving = useRef(false);

  const restore = async (height: number) => {
    if (isLeaving.current || height === 0) return;
    await Promise.all([
      move(lift, height),
      move(dimming, 1, FADING_DURATION),
      move(contentOpacity, 1, FADING_DURATION),
    ]);
    onHeightRestoredEnd?.();
  };

  /** Ignores a second close, which would also pop the screen underneath. */
  const leave = async (go: () => Promise<unknown> | false, onEnd?: Callback) => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    await go();
    // The browser's back button may have closed the sheet in the meantime.
    if (isFocused()) onEnd?.();
    if (!isFocused()) return;
    // The navigation failed. For example, content can name a screen that is not in this stack.
    isLeaving.current = false;
    restore(visibleHeight);
  };

  const fadeOut = () => leave(() => move(contentOpacity, 0, FADING_DURATION), onFadeOutEnd);

  const revert = () =>
    leave(
      () =>
        previousHeight > 0 &&
        Promise.all([
          move(lift, previousHeight, MOVE_DURATION_SHORT),
          move(contentOpacity, 0, FADING_DURATION),
        ]),
      onHeightRevertEnd,
    );

  const minimise = () =>
    leave(
      () =>
        Promise.all([move(lift, 0, MOVE_DURATION_SHORT), move(dimming, 0, MOVE_DURATION_SHORT)]),
      onMinimised,
    );

  const restoreNow = useEffectEvent(restore);
  const fadeOutNow = useEffectEvent(fadeOut);
  const revertNow = useEffectEvent(revert);

  useFocusEffect(
    useCallback(() => {
      // The customer has returned from the sheet or modal that this sheet opened, so this sheet can
      // be closed again.
      isLeaving.current = false;
    }, []),
  );
  useFocusEffect(
    useCallback(() => {
      restoreNow(visibleHeight);
    }, [visibleHeight]),
  );
  useEffect(() => {
    if (shouldFadeOut) fadeOutNow();
  }, [shouldFadeOut]);
  useEffect(() => {
    if (shouldResizeToPrevious) revertNow();
  }, [shouldResizeToPrevious]);

  const drag = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .onUpdate(({ translationY }) => {
      if (isLeaving.current) return;
      const dragged = getDraggedSheet(visibleHeight, translationY);
      lift.set(dragged.lift);
      dimming.set(dragged.dimming);
    })
    .onEnd(({ translationY: distance, velocityY }) => {
      if (isLeaving.current) return;
      if (isDraggedClosed(visibleHeight, { distance, pointsPerMillisecond: velocityY / 1000 })) {
        trackPress(sections.modalHeader, elements.close);
        minimise();
      } else restore(visibleHeight);
    });

  return { lift, dimming, contentOpacity, drag, minimise };
}
