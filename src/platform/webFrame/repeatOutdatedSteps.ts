let openFrames = 0;
let isRepeating = false;

/** A new entry corrects `history.state`, in which the navigation library keeps the id of a screen. */
function repeat(event: PopStateEvent) {
  isRepeating = !isRepeating && event.state?.id !== history.state?.id;
  if (!isRepeating) return;
  event.stopImmediatePropagation();
  history.pushState(history.state, '');
  history.back();
}

/**
 * Repeats the customer's next step through the app's history after Safari has gone back in a frame.
 * Safari then reports that step with an outdated `history.state`, from which the app would find the
 * wrong screen. Call this for each frame. Returns a function to call when the frame closes, because
 * a tab can keep its frame open below another one.
 */
export function repeatOutdatedSteps() {
  openFrames += 1;
  addEventListener('popstate', repeat, true);
  return () => {
    openFrames -= 1;
    if (openFrames === 0) removeEventListener('popstate', repeat, true);
  };
}
