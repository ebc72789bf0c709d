import type { NavigationAction } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';
import type { followInSteps as onPhones } from './followInSteps';
import { navigateTo } from './screensInTabs';

const getTab = ({ payload = {} }: NavigationAction) => {
  const { params } = payload as { params?: { screen?: string } };
  return params?.screen;
};

/**
 * Closes the screens above the tabs, then opens the tab, and then the screen in it. The browser's
 * history gets one entry for each change, however many screens it opens. In a single change, the
 * entry of the previous screen would be lost, and Back would leave the site.
 */
export const followInSteps: typeof onPhones = (action, container) => {
  const tab = getTab(action);
  const steps = [navigateTo(ScreenNames.TAB_NAVIGATOR), ...(tab ? [navigateTo(tab)] : []), action];

  function takeStep() {
    const step = steps.shift();
    if (!step) return;
    container.dispatch(step);
    // Stop if a modal is still open, because it may be asking whether the customer wants to leave
    // it.
    if (container.getRootState()?.index) return;
    // Waits until the history has recorded the change.
    setTimeout(takeStep);
  }
  takeStep();
};
