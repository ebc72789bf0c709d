import type { NavigationAction, NavigationState } from '@react-navigation/native';
import { afterHistoryStep } from 'design/navigation/afterHistoryStep';
import { ScreenNames } from 'helpers/screens';
import type { followInSteps as onPhones } from './followInSteps';
import { navigateTo } from './screensInTabs';

type Target = { name?: string; screen?: string; params?: Target };

/**
 * Returns the changes that a link makes. If it leads to a tab, these are closing the screens above the
 * tabs, opening the tab, and opening the screen in it. Each change takes time, so leave out those that
 * have no effect.
 */
function getSteps(action: NavigationAction, state: NavigationState | undefined) {
  const { name, params }: Target = action.payload ?? {};
  if (name !== ScreenNames.TAB_NAVIGATOR) return [action];
  const { screen: tab, params: place } = params ?? {};
  const tabs = state?.routes[0]?.state;
  const isTabOpen = tabs?.routes[tabs.index ?? 0]?.name === tab;
  return [
    ...(state?.index ? [navigateTo(ScreenNames.TAB_NAVIGATOR)] : []),
    ...(tab && place?.screen && !isTabOpen ? [navigateTo(tab)] : []),
    action,
  ];
}

/**
 * Makes one change after the other. The browser's history gets one entry for each change, however
 * many screens it opens. In a single change, the entry of the previous screen would be lost, and Back
 * would leave the site.
 */
export const followInSteps: typeof onPhones = (action, container) => {
  const steps = getSteps(action, container.getRootState());

  function takeStep() {
    const step = steps.shift();
    if (!step) return;
    container.dispatch({ ...step, target: container.getRootState()?.key });
    // Stop if a screen above the tabs has refused to close, or if the customer has signed out.
    if (container.getRootState()?.index !== 0) return;

    // The library would record changes that follow each other too quickly as a single one.
    afterHistoryStep(takeStep);
  }
  takeStep();
};
