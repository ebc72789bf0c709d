/** Milliseconds. The navigation library does not wait longer for the browser, either. */
const LONGEST_STEP = 1000;

/**
 * Calls the function once the navigation library has moved the browser to another entry of its
 * history. Firefox can take almost a second for that.
 */
export function afterHistoryStep(callback: () => void) {
  const entry = history.state;
  const end = performance.now() + LONGEST_STEP;
  const check = () => {
    if (history.state !== entry || performance.now() > end) callback();
    else setTimeout(check);
  };
  setTimeout(check);
}
