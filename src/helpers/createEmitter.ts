/** Creates an event emitter. `Events` maps the name of each event to its payload. */
export function createEmitter<Events>() {
  const listeners: { [Name in keyof Events]?: Set<(event: Events[Name]) => void> } = {};

  return {
    /** Returns a function that unsubscribes the listener. */
    subscribe<Name extends keyof Events>(name: Name, listener: (event: Events[Name]) => void) {
      listeners[name] ??= new Set();
      listeners[name].add(listener);
      return () => void listeners[name]?.delete(listener);
    },
    emit<Name extends keyof Events>(name: Name, event: Events[Name]) {
      for (const listener of [...(listeners[name] ?? [])]) listener(event);
    },
  };
}
