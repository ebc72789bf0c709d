/** A press can move the mouse by less than this many points. Only a longer movement is a drag. */
const SLACK = 6;
/** After a drag, a row scrolls on by this fraction of its width. A short drag turns a page. */
const ROLL = 0.35;

const scrollsSideways = (element: HTMLElement) =>
  element.scrollWidth > element.clientWidth &&
  ['auto', 'scroll'].includes(getComputedStyle(element).overflowX);

function findRow(element: Element | null): HTMLElement | undefined {
  // Dragging in a text field selects text.
  if (!element || element.matches('input, textarea')) return undefined;
  if (element instanceof HTMLElement && scrollsSideways(element)) return element;
  return findRow(element.parentElement);
}

/** Rows that are dragged or still scrolling, with the function that restores snapping. */
const loose = new WeakMap<HTMLElement, () => void>();

/** Turns snapping off during a drag, because the row would otherwise jump from tile to tile. */
function loosen(row: HTMLElement) {
  const { scrollSnapType } = row.style;
  const rolling = new AbortController();
  row.style.scrollSnapType = 'none';
  const tighten = () => {
    rolling.abort();
    loose.delete(row);
    row.style.scrollSnapType = scrollSnapType;
  };
  loose.set(row, tighten);
  return { tighten, signal: rolling.signal };
}

function rollOn(row: HTMLElement, direction: number) {
  const from = row.scrollLeft;
  // Only the browser can calculate where the row will snap. So turn snapping on, scroll the row to
  // its destination, read the position, and scroll back before the next paint.
  loose.get(row)?.();
  row.scrollLeft = from + direction * ROLL * row.clientWidth;
  const left = row.scrollLeft;
  if (left === from) return;

  const { tighten, signal } = loosen(row);
  row.scrollLeft = from;
  // `scrollTo` is React Native's own method on list elements, so use `scroll`.
  row.scroll({ left, behavior: 'smooth' });
  const tightenAtRest = () => Math.abs(row.scrollLeft - left) < 1 && tighten();
  row.addEventListener('scroll', tightenAtRest, { signal });
  row.addEventListener('wheel', tighten, { signal, passive: true });
}

/** Releasing the mouse after a drag must not press the tile under the pointer. */
function swallowClick() {
  const swallow = (click: Event) => {
    click.preventDefault();
    click.stopPropagation();
  };
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}

function follow(row: HTMLElement, start: PointerEvent) {
  const hold = new AbortController();
  const whileHeld = { signal: hold.signal, capture: true };
  const from = row.scrollLeft;
  let distance: number | undefined;

  function move({ clientX }: PointerEvent) {
    if (distance === undefined) {
      if (Math.abs(start.clientX - clientX) < SLACK) return;
      loose.get(row)?.();
      loosen(row);
    }
    distance = start.clientX - clientX;
    row.scrollLeft = from + distance;
  }

  function letGo() {
    hold.abort();
    if (distance === undefined) return;
    swallowClick();
    rollOn(row, Math.sign(distance));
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
