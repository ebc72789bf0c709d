export const buttons = ['button', 'checkbox', 'link', 'menuitem', 'radio', 'switch', 'tab']
  .map((role) => `[role=${role}]`)
  .join();
const controls = `${buttons}, a, button, input, textarea`;

// Enlarges the press area of small buttons, because React Native's `hitSlop` has no effect in
// browsers. The area is behind the button's content and does not affect the layout. Links within
// running text are not enlarged.
const style = document.createElement('style');
style.textContent = `:is(${buttons}):not(span, [dir])::after {
  content: '';
  position: absolute;
  z-index: -1;
  top: 50%;
  left: 50%;
  width: max(100%, 48px);
  height: max(100%, 48px);
  transform: translate(-50%, -50%);
}`;
document.head.append(style);

type Place = Pick<MouseEvent, 'target' | 'clientX' | 'clientY'>;

function getDistance(element: Element, { clientX, clientY }: Place) {
  const { left, right, top, bottom } = element.getBoundingClientRect();
  return Math.hypot(
    Math.max(left - clientX, 0, clientX - right),
    Math.max(top - clientY, 0, clientY - bottom),
  );
}

/** Returns the modal or the covered screen that contains the element. */
const getLayer = (element: Element) => element.closest('dialog, [role=dialog], [aria-hidden=true]');

/**
 * Returns the control that a press is meant for: the one under the finger, or the nearest if the press
 * is beside a button. The press areas of neighbouring buttons can overlap, and other elements can
 * cover them.
 */
export function findControl(press: Place) {
  if (!(press.target instanceof Element)) return null;
  const layer = getLayer(press.target);
  const pressed = press.target.closest(controls);
  if (pressed && getDistance(pressed, press) === 0) return pressed;

  const canTake = (element: Element) =>
    element.matches(controls) &&
    getLayer(element) === layer &&
    // If a button was hit, skip the card around it. If none was hit, skip buttons at this exact
    // point, because another element covers them.
    (pressed ? element === pressed || !element.contains(pressed) : getDistance(element, press) > 0);
  const [nearest = pressed] = document
    .elementsFromPoint(press.clientX, press.clientY)
    .filter(canTake)
    .sort((one, other) => getDistance(one, press) - getDistance(other, press));
  return nearest;
}

/** Forwards a press beside a button to the nearest button. */
function pressNearest(press: MouseEvent) {
  const isByPointer = press.isTrusted && press.detail > 0;
  if (!isByPointer || !(press.target instanceof Element)) return;
  const nearest = findControl(press);
  if (!(nearest instanceof HTMLElement) || nearest === press.target.closest(controls)) return;
  press.preventDefault();
  press.stopPropagation();
  nearest.focus();
  // Unlike `click()`, this contains what the app needs to recognise a double press.
  nearest.dispatchEvent(new PointerEvent('click', press));
}
document.addEventListener('click', pressNearest, { capture: true });
