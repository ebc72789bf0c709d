import { NavigationContext } from '@react-navigation/native';
import { addTask } from 'core/session/openTasks';
import { useKeepSheetOpen } from 'design/frames/useKeepSheetOpen';
import { use, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/**
 * Lets nothing interrupt the customer while they look at a web page, which may be a payment. A page
 * can also be the whole content of a tab, or cover the app before it opens.
 */
export function useUninterruptedPage(hasPage: boolean) {
  const navigation = use(NavigationContext);
  // The page does not report input, so assume some as soon as the keyboard has been open.
  const [hasInput, setHasInput] = useState(false);
  useKeepSheetOpen(hasPage && hasInput);

  useEffect(() => {
    if (!hasPage) return;
    const isOpen = () => navigation?.isFocused() ?? true;
    const keyboard = Keyboard.addListener('keyboardDidShow', () => isOpen() && setHasInput(true));
    const removeTask = addTask(isOpen);
    return () => {
      keyboard.remove();
      removeTask();
    };
  }, [hasPage, navigation]);
}
