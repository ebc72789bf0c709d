import { useLogger } from 'core/logger/useLogger';
import { useAppDispatch } from 'core/store';
import { setIsReduceMotionsEnabled } from 'core/store/appStatusSlice';
import { describeFailure } from 'helpers/describeFailure';
import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Stores whether the operating system asks for reduced motion, and updates this when it changes.
 */
export function useReduceMotion() {
  const dispatch = useAppDispatch();
  const logger = useLogger();

  useEffect(() => {
    const store = (isEnabled: boolean) => dispatch(setIsReduceMotionsEnabled(isEnabled));
    AccessibilityInfo.isReduceMotionEnabled().then(store, (failure) =>
      logger.error({
        message: 'isReduceMotionEnabled failed',
        custom: { errors: describeFailure(failure) },
      }),
    );
    const changes = AccessibilityInfo.addEventListener('reduceMotionChanged', store);
    return () => changes.remove();
  }, [dispatch, logger]);
}
