import { buttons } from './touchTargets';

// Otherwise, a slow press or a trembling hand selects the text of a button instead of pressing it.
const style = document.createElement('style');
style.textContent = `:is(${buttons}):not(span, [dir]) {
  -webkit-touch-callout: none;
  -webkit-user-select: none;
  user-select: none;
}`;
document.head.append(style);

/** In pixels. A finger that moves further does not press. */
const REACH = 10;

let slowTouch: { button: HTMLElement; x: number; y: number } | undefined;

const forget = () => {
  slowTouch = undefined;
};

/** Phones' browsers open a menu after half a second, and then send no click when the finger lifts. */
function keepSlowTouch(event: MouseEvent) {
  const isTouch = event instanceof PointerEvent && event.pointerType === 'touch';
  const button = event.target instanceof Element && event.target.closest<HTMLElement>(buttons);
  if (!isTouch || !button) return;
  event.preventDefault();
  slowTouch = { button, x: event.clientX, y: event.clientY };
}

function sendClick({ changedTouches: [finger] }: TouchEvent) {
  const touch = slowTouch;
  forget();
  if (!touch || !finger) return;
  const distance = Math.hypot(finger.clientX - touch.x, finger.clientY - touch.y);
  if (distance <= REACH) touch.button.click();
}

document.addEventListener('contextmenu', keepSlowTouch, { capture: true });
document.addEventListener('pointerdown', forget, { capture: true });
// The page scrolls.
document.addEventListener('pointercancel', forget, { capture: true });
// On the window, because React Native has to handle the end of the touch first.
window.addEventListener('touchend', sendClick);
