import { useAppSelector } from 'core/store';
import { noop } from 'helpers/values';
import { copyToClipboard } from 'platform/clipboard';
import { useState } from 'react';

/** The ID by which support finds the customer: hidden until it is asked for, and then copied. */
export function useHelpId() {
  const helpId = useAppSelector(({ auth }) => auth.tokens?.profile?.tracking_id);
  const [isRevealed, setIsRevealed] = useState(false);

  const toggleHelpId = () => {
    if (!helpId) return;
    setIsRevealed(!isRevealed);
    // A browser may refuse; the ID can still be read from the page.
    if (!isRevealed) copyToClipboard(helpId).catch(noop);
  };

  return { revealedHelpId: isRevealed ? helpId : undefined, toggleHelpId };
}
