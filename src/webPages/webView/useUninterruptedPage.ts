import { NavigationContext } from '@react-navigation/native';
import { addTask } from 'core/session/openTasks';
import { use, useEffect } from 'react';

/**
 * Lets nothing interrupt the customer while they look at a web page, which may be a payment. A page
 * can also be the whole content of a tab, or cover the app before it opens.
 */
export function useUninterruptedPage(hasPage: boolean) {
  const navigation = use(NavigationContext);

  useEffect(() => {
    if (hasPage) return addTask(() => navigation?.isFocused() ?? true);
  }, [hasPage, navigation]);
}
