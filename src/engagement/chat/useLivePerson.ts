import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';

export const LivePersonContext = createContext({
  /** The chat service has started. */
  initialized: false,
  /** Has the service forget the customer who signs out. */
  logout: noop,
});

export const useLivePerson = () => useContext(LivePersonContext);
