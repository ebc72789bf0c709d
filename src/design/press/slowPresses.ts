import { buttons, findControl } from './touchTargets';

// The buttons of alerts have no role. Dropdowns consist of a combobox and its options.
const pressable = `${buttons}, button, [role=combobox], [role=option], [data-touch-area]`;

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

let press: { button: HTMLElement; start: Touch; isSlow?: boolean } | undefined;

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

/** Phones' browsers open a menu after half a second, and then send no click when the finger lifts. */
function replaceMenu(event: MouseEvent) {
  if (!press) return;
  event.preventDefault();
  press.isSlow = true;
}

function endTouch({ changedTouches: [end] }: TouchEvent) {
  const ended = press;
  forget();
  if (!ended?.isSlow || !end) return;
  const { clientX, clientY } = ended.start;
  if (Math.hypot(end.clientX - clientX, end.clientY - clientY) > REACH) return;
  // Unlike `click()`, this contains what the app needs to recognise a double press.
  const place = { clientX, clientY, pointerType: 'touch' };
  const click = new PointerEvent('click', { bubbles: true, cancelable: true, ...place });
  ended.button.dispatchEvent(click);
}

document.addEventListener('dragstart', keepPicture);
document.addEventListener('contextmenu', replaceMenu, { capture: true });
document.addEventListener('touchstart', startTouch, { capture: true, passive: true });
// The page scrolls.
document.addEventListener('pointercancel', forget, { capture: true });
// On the window, because React Native has to handle the end of the touch first.
window.addEventListener('touchend', endTouch);
