import { buttons, findControl } from './touchTargets';

// The buttons of alerts have no role.
const pressable = `${buttons}, button, [data-touch-area]`;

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

type Press = { button: HTMLElement; start: Touch; isSlow?: boolean; hasEnded?: boolean };

let press: Press | undefined;

const forget = () => {
  press = undefined;
};

function startTouch({ touches, changedTouches: [start] }: TouchEvent) {
  forget();
  if (!(start?.target instanceof Element) || touches.length > 1) return;
  // Find the button now, because another one can appear under the finger before it lifts.
  const button = findControl(start) ?? start.target.closest(pressable);
  if (button instanceof HTMLElement && button.matches(pressable)) press = { button, start };
}

function clickAfterSlowPress() {
  if (!press?.isSlow || !press.hasEnded) return;
  const { button, start } = press;
  forget();
  // Unlike `click()`, this contains what the app needs to recognise a double press.
  const click = new PointerEvent('click', {
    bubbles: true,
    cancelable: true,
    clientX: start.clientX,
    clientY: start.clientY,
    pointerType: 'touch',
  });
  button.dispatchEvent(click);
}

/**
 * Phones' browsers open a menu after half a second, and then send no click when the finger lifts. On
 * Windows, the menu opens only after the finger has lifted.
 */
function replaceMenu(event: MouseEvent) {
  if (!press || !(event instanceof PointerEvent) || event.pointerType !== 'touch') return;
  event.preventDefault();
  press.isSlow = true;
  clickAfterSlowPress();
}

function endTouch({ changedTouches: [end] }: TouchEvent) {
  if (!press || !end) return;
  const { clientX, clientY } = press.start;
  if (Math.hypot(end.clientX - clientX, end.clientY - clientY) > REACH) return forget();
  press.hasEnded = true;
  clickAfterSlowPress();
}

document.addEventListener('dragstart', keepPicture);
document.addEventListener('contextmenu', replaceMenu, { capture: true });
document.addEventListener('touchstart', startTouch, { capture: true, passive: true });
// The page scrolls.
document.addEventListener('pointercancel', forget, { capture: true });
// On the window, because React Native has to handle the end of the touch first.
window.addEventListener('touchend', endTouch);
