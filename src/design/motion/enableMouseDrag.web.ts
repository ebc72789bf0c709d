/** A press can move the mouse by less than this many points. Only a longer movement is a drag. */
const DRAG_THRESHOLD = 10;
/**
 * After a drag, a row scrolls on by this fraction of its width, so that a short drag is enough to
 * turn a page.
 */
const SCROLL_ON = 0.35;

const scrollsSideways = (element: HTMLElement) =>
  element.scrollWidth > element.clientWidth &&
  ['auto', 'scroll'].includes(getComputedStyle(element).overflowX);

function findRow(element: Element | null): HTMLElement | undefined {
  // Dragging in a text field selects text.
  if (!element || element.matches('input, textarea')) return undefined;
  if (element instanceof HTMLElement && scrollsSideways(element)) return element;
  return findRow(element.parentElement);
}

/**
 * Maps each row that is being dragged or still scrolling to the function that restores its
 * snapping.
 */
const restoreByRow = new WeakMap<HTMLElement, () => void>();

/** Turns snapping off during a drag, because the row would otherwise jump from tile to tile. */
function disableSnapping(row: HTMLElement) {
  const { scrollSnapType } = row.style;
  const scrolling = new AbortController();
  row.style.scrollSnapType = 'none';
  const restoreSnapping = () => {
    scrolling.abort();
    restoreByRow.delete(row);
    row.style.scrollSnapType = scrollSnapType;
  };
  restoreByRow.set(row, restoreSnapping);
  return { restoreSnapping, signal: scrolling.signal };
}

function scrollOn(row: HTMLElement, direction: number) {
  const from = row.scrollLeft;
  // Only the browser can calculate where the row will snap. So turn snapping on, scroll the row to
  // its destination, read the position, and scroll back before the next paint.
  restoreByRow.get(row)?.();
  row.scrollLeft = from + direction * SCROLL_ON * row.clientWidth;
  const left = row.scrollLeft;
  if (left === from) return;

  const { restoreSnapping, signal } = disableSnapping(row);
  row.scrollLeft = from;
  // `scrollTo` is React Native's own method on list elements, so use `scroll`.
  row.scroll({ left, behavior: 'smooth' });
  const restoreAtRest = () => Math.abs(row.scrollLeft - left) < 1 && restoreSnapping();
  row.addEventListener('scroll', restoreAtRest, { signal });
  row.addEventListener('wheel', restoreSnapping, { signal, passive: true });
}

/** Releasing the mouse after a drag must not press the tile under the pointer. */
function ignoreClick() {
  const ignore = (click: Event) => {
    click.preventDefault();
    click.stopPropagation();
  };
  window.addEventListener('click', ignore, true);
  setTimeout(() => window.removeEventListener('click', ignore, true));
}

function follow(row: HTMLElement, start: PointerEvent) {
  const hold = new AbortController();
  const whileHeld = { signal: hold.signal, capture: true };
  const from = row.scrollLeft;
  let distance: number | undefined;

  function move({ clientX }: PointerEvent) {
    if (distance === undefined) {
      if (Math.abs(start.clientX - clientX) < DRAG_THRESHOLD) return;
      restoreByRow.get(row)?.();
      disableSnapping(row);
    }
    distance = start.clientX - clientX;
    row.scrollLeft = from + distance;
  }

  function letGo() {
    hold.abort();
    if (distance === undefined) return;
    ignoreClick();
    scrollOn(row, Math.sign(distance));
  }

  window.addEventListener('pointermove', move, whileHeld);
  window.addEventListener('pointerup', letGo, whileHeld);
  window.addEventListener('pointercancel', letGo, whileHeld);
  // Otherwise, the browser would drag a picture or select text.
  for (const type of ['dragstart', 'selectstart']) {
    window.addEventListener(type, (event) => event.preventDefault(), whileHeld);
  }
}

/** Lets the mouse drag anything that scrolls sideways, as a finger does. */
export function enableMouseDrag() {
  document.addEventListener('pointerdown', (press) => {
    if (press.pointerType !== 'mouse' || press.button !== 0) return;
    const row = press.target instanceof Element && findRow(press.target);
    if (row) follow(row, press);
  });
}
