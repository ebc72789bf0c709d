import type { NavigationAction, NavigationState } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';
import type { followInSteps as onPhones } from './followInSteps';
import { navigateTo } from './screensInTabs';

/** Milliseconds. The library does not wait longer for the browser to go back, either. */
const LONGEST_STEP = 1000;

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
    const entry = history.state;
    const end = performance.now() + LONGEST_STEP;
    container.dispatch({ ...step, target: container.getRootState()?.key });
    // Stop if a screen above the tabs has refused to close, or if the customer has signed out.
    if (container.getRootState()?.index !== 0) return;

    // Wait until the library has recorded the change, which replaces `history.state`. Firefox takes a
    // while to go back, and the library would record all changes in the meantime as a single one.
    const awaitEntry = () => {
      if (history.state !== entry || performance.now() > end) takeStep();
      else setTimeout(awaitEntry);
    };
    setTimeout(awaitEntry);
  }
  takeStep();
};
