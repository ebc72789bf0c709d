import { SplashContext } from 'design/splash/SplashContext';
import { type PropsWithChildren, use, useEffect, useState } from 'react';

type Props = PropsWithChildren<{
  /** Set this for content below the visible part of the screen. It waits during the start too. */
  isBelowFold?: boolean;
}>;

/**
 * Renders its children after everything around them has been painted, so that the top of a screen
 * appears while the rest still renders. During the app's start, the splash covers the screen, so
 * the children render at once.
 */
export function AfterPaint({ isBelowFold = false, children }: Props) {
  const isBehindSplash = use(SplashContext);
  const [hasPainted, setHasPainted] = useState(isBehindSplash && !isBelowFold);

  useEffect(() => {
    if (hasPainted) return;
    let timer: ReturnType<typeof setTimeout>;
    // The browser paints after the callbacks of a frame, and before the next timer.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setHasPainted(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [hasPainted]);

  return hasPainted && children;
}
