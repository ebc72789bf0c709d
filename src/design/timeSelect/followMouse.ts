import { getPosition, ITEM_HEIGHT } from './wheelGeometry';

/** Lets the mouse drag a wheel in browsers, as a finger does. */
export function followMouse(wheel: HTMLElement, signal: AbortSignal) {
  let heldAt: number | undefined;
  const { scrollSnapType } = wheel.style;

  function takeHold({ pointerType, button, pointerId, clientY }: PointerEvent) {
    if (pointerType !== 'mouse' || button !== 0) return;
    heldAt = clientY;
    wheel.setPointerCapture(pointerId);
    // Turn snapping off during a drag, because the wheel would otherwise jump from item to item.
    wheel.style.scrollSnapType = 'none';
  }

  // Scrolls by the distance since the last event, because the wheel may wrap around during the
  // drag.
  function move({ clientY }: PointerEvent) {
    if (heldAt === undefined) return;
    wheel.scrollTop += heldAt - clientY;
    heldAt = clientY;
  }

  function letGo() {
    if (heldAt === undefined) return;
    heldAt = undefined;
    const nearestItem = getPosition(wheel.scrollTop) * ITEM_HEIGHT;
    wheel.style.scrollSnapType = scrollSnapType;
    wheel.scrollTop = nearestItem;
  }

  wheel.addEventListener('pointerdown', takeHold, { signal });
  wheel.addEventListener('pointermove', move, { signal });
  wheel.addEventListener('lostpointercapture', letGo, { signal });
}
