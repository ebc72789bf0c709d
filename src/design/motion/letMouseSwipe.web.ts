/** A hand that presses is never quite still. */
const SLACK = 6;
/** After a drag a row rolls on by this share of its width, so a short one turns the page. */
const ROLL = 0.35;

const scrollsSideways = (element: HTMLElement) =>
  element.scrollWidth > element.clientWidth &&
  ['auto', 'scroll'].includes(getComputedStyle(element).overflowX);

function findRow(element: Element | null): HTMLElement | undefined {
  // In a field the mouse selects text.
  if (!element || element.matches('input, textarea')) return undefined;
  if (element instanceof HTMLElement && scrollsSideways(element)) return element;
  return findRow(element.parentElement);
}

/** Rows that are held or still rolling, each with the way to let it snap again. */
const loose = new WeakMap<HTMLElement, () => void>();

/** A row that snaps would jump from tile to tile under the mouse. */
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
  // Only the browser knows where the row may rest, so it is sent there and back between two frames.
  loose.get(row)?.();
  row.scrollLeft = from + direction * ROLL * row.clientWidth;
  const left = row.scrollLeft;
  if (left === from) return;

  const { tighten, signal } = loosen(row);
  row.scrollLeft = from;
  // A list's own `scrollTo` is that of React Native.
  row.scroll({ left, behavior: 'smooth' });
  const tightenAtRest = () => Math.abs(row.scrollLeft - left) < 1 && tighten();
  row.addEventListener('scroll', tightenAtRest, { signal });
  row.addEventListener('wheel', tighten, { signal, passive: true });
}

/** Letting go is no press on the tile under the mouse. */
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
  // The browser would carry a picture away, or select text.
  for (const type of ['dragstart', 'selectstart']) {
    window.addEventListener(type, (event) => event.preventDefault(), whileHeld);
  }
}

/** Whatever scrolls sideways under a finger follows a mouse too, wherever in the app it stands. */
export function letMouseSwipe() {
  document.addEventListener('pointerdown', (press) => {
    if (press.pointerType !== 'mouse' || press.button !== 0) return;
    const row = press.target instanceof Element && findRow(press.target);
    if (row) follow(row, press);
  });
}
