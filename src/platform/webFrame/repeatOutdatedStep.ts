let isRepeating = false;

/**
 * Repeats the customer's next step through the app's history after Safari has gone back in a frame.
 * Safari then reports that step with an outdated `history.state`, from which the app would find the
 * wrong screen. A new entry corrects the state.
 */
export function repeatOutdatedStep(event: PopStateEvent) {
  isRepeating = !isRepeating && event.state?.id !== history.state?.id;
  if (!isRepeating) return;
  event.stopImmediatePropagation();
  history.pushState(history.state, '');
  history.back();
}
