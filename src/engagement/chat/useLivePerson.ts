import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';

export const LivePersonContext = createContext({
  /** True once the chat service has started. */
  initialized: false,
  /** Makes the chat service forget the customer who signs out. */
  logout: noop,
});

export const useLivePerson = () => useContext(LivePersonContext);
