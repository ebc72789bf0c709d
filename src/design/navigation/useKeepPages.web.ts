import { LinkingContext, NavigationContainerRefContext } from '@react-navigation/native';
import { use } from 'react';
import type { Router } from './keepFirstScreen';
import { ownBacks } from './ownBacks';
import type { useKeepPages as onPhones } from './useKeepPages';

/**
 * Returns a function that changes a stack's router, so that the browser's Back can return to another
 * tab while a page is open in this one. By default, the stack would close the page instead.
 */
export const useKeepPages: typeof onPhones = () => {
  const container = use(NavigationContainerRefContext);
  const { options: linking } = use(LinkingContext);

  function isLeavingTab() {
    const state = container?.getRootState();
    const isAboveTabs = state?.index !== 0;
    if (window.event?.type !== 'popstate' || isAboveTabs) return false;
    if ([...ownBacks].some((isOpen) => isOpen())) return false;
    // Back has already changed the address, and all screens of a tab have the same one.
    return linking?.getPathFromState?.(state) !== location.pathname;
  }

  return (change: Router): Router =>
    (original) => {
      const router = { ...original, ...change(original) };
      return {
        ...router,
        // The tabs handle what the stack does not.
        getStateForAction: (state, action, options) =>
          action.type === 'GO_BACK' && isLeavingTab()
            ? null
            : router.getStateForAction(state, action, options),
      };
    };
};
