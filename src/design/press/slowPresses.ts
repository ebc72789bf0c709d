import { buttons, findControl } from './touchTargets';

// The buttons of alerts have no role.
const pressable = `${buttons}, button`;

// Otherwise, a slow press or a trembling hand selects the text of a button instead of pressing it.
const style = document.createElement('style');
style.textContent = `:is(${pressable}):not(span, [dir]) {
  -webkit-touch-callout: none;
  -webkit-user-select: none;
  user-select: none;
}`;
document.head.append(style);

/** Otherwise, a trembling hand drags the picture in a button instead of pressing the button. */
function keepPicture(event: DragEvent) {
  if (event.target instanceof Element && event.target.closest(pressable)) event.preventDefault();
}

/** In pixels. A finger that moves further does not press. */
const REACH = 15;

/** Where the finger has touched the screen. Undefined after it has lifted. */
let start: Touch | undefined;
/** Pressed when the finger lifts. */
let slowlyTouched: HTMLElement | undefined;

const forget = () => {
  slowlyTouched = undefined;
};

function startTouch({ changedTouches: [finger] }: TouchEvent) {
  forget();
  start = finger;
}

/** Phones' browsers open a menu after half a second, and then send no click when the finger lifts. */
function replaceMenu(event: MouseEvent) {
  const isTouch = event instanceof PointerEvent && event.pointerType === 'touch';
  const button = isTouch && findControl(event);
  if (!(button instanceof HTMLElement) || !button.matches(pressable)) return;
  event.preventDefault();
  // On Windows, the menu opens only after the finger has lifted.
  if (start) slowlyTouched = button;
  else button.click();
}

function endTouch({ changedTouches: [end] }: TouchEvent) {
  const isNear =
    start && end && Math.hypot(end.clientX - start.clientX, end.clientY - start.clientY) <= REACH;
  const button = slowlyTouched;
  forget();
  start = undefined;
  if (isNear) button?.click();
}

document.addEventListener('dragstart', keepPicture);
document.addEventListener('contextmenu', replaceMenu, { capture: true });
document.addEventListener('touchstart', startTouch, { capture: true, passive: true });
// The page scrolls.
document.addEventListener('pointercancel', forget, { capture: true });
// On the window, because React Native has to handle the end of the touch first.
window.addEventListener('touchend', endTouch);
