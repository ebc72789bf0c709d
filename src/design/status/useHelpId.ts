import { useAppSelector } from 'core/store';
import { noop } from 'helpers/values';
import { copyToClipboard } from 'platform/clipboard';
import { useState } from 'react';

/** Returns the ID with which support finds the customer, once the customer has revealed it. */
export function useHelpId() {
  const helpId = useAppSelector(({ auth }) => auth.tokens?.profile?.tracking_id);
  const [isRevealed, setIsRevealed] = useState(false);

  const toggleHelpId = () => {
    if (!helpId) return;
    setIsRevealed(!isRevealed);
    // If the browser refuses to copy the ID, the customer can still read it on the page.
    if (!isRevealed) copyToClipboard(helpId).catch(noop);
  };

  return { revealedHelpId: isRevealed ? helpId : undefined, toggleHelpId };
}
