import { getPosition, ITEM_HEIGHT } from './wheelGeometry';

/** Lets a mouse drag a wheel in a browser, as a finger would. */
export function followMouse(wheel: HTMLElement, signal: AbortSignal) {
  let heldAt: number | undefined;

  function takeHold({ pointerType, button, pointerId, clientY }: PointerEvent) {
    if (pointerType !== 'mouse' || button !== 0) return;
    heldAt = clientY;
    wheel.setPointerCapture(pointerId);
    // A wheel that snaps would jump from item to item under the mouse.
    wheel.style.scrollSnapType = 'none';
  }

  // Step by step, since the wheel may loop on the way.
  function move({ clientY }: PointerEvent) {
    if (heldAt === undefined) return;
    wheel.scrollTop += heldAt - clientY;
    heldAt = clientY;
  }

  function letGo() {
    if (heldAt === undefined) return;
    heldAt = undefined;
    const nearestItem = getPosition(wheel.scrollTop) * ITEM_HEIGHT;
    wheel.style.scrollSnapType = '';
    wheel.scrollTop = nearestItem;
  }

  wheel.addEventListener('pointerdown', takeHold, { signal });
  wheel.addEventListener('pointermove', move, { signal });
  wheel.addEventListener('lostpointercapture', letGo, { signal });
}
