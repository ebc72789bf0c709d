/** A press of Escape that nothing further in has dealt with. The browser itself closes an alert. */
export const isUnansweredEscape = ({ key, target, defaultPrevented }: KeyboardEvent) =>
  key === 'Escape' && !defaultPrevented && !(target instanceof Element && target.closest('dialog'));
