/**
 * True for a press of the Escape key that no element has handled yet. Ignores presses in alerts,
 * because the browser closes those itself.
 */
export const isUnhandledEscape = ({ key, target, defaultPrevented }: KeyboardEvent) =>
  key === 'Escape' && !defaultPrevented && !(target instanceof Element && target.closest('dialog'));
