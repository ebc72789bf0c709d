import { components } from 'config/copy/components';
import { use, useLayoutEffect } from 'react';
import type { CoverProps } from './Cover';
import { CoverContext } from './Coverable';

type Props = Partial<CoverProps> & { isActive: boolean };

/**
 * Covers the content of the surrounding frame while an action runs, so that the customer can leave
 * the screen but not edit it. Use it without a button for an action whose own button is not on the
 * screen.
 */
export function SpinnerOverlay({ isActive, text, button, isTransparent }: Props) {
  const addCover = use(CoverContext);
  const spokenText = text || components.loading.accessibilityLabel;

  useLayoutEffect(() => {
    if (isActive) return addCover({ text: spokenText, button, isTransparent });
  }, [addCover, isActive, spokenText, button, isTransparent]);

  return null;
}
