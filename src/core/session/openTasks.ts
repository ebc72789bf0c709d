import { useSyncExternalStore } from 'react';

/** For each possible task, a function that returns whether the customer is in the middle of it. */
const tasks = new Set<() => boolean>();
const listeners = new Set<() => void>();

/** Call this when a task may have begun or ended. */
export function updateOpenTasks() {
  for (const listener of listeners) listener();
}

/** Returns a function that removes the task. */
export function addTask(isOpen: () => boolean) {
  tasks.add(isOpen);
  updateOpenTasks();
  return () => {
    tasks.delete(isOpen);
    updateOpenTasks();
  };
}

/**
 * True while the customer is in the middle of something, such as a form or a payment. Only what
 * they ask for may interrupt them then.
 */
export const isCustomerBusy = () => [...tasks].some((isOpen) => isOpen());

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useIsCustomerBusy = () => useSyncExternalStore(subscribe, isCustomerBusy);
