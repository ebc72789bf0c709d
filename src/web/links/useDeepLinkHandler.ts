import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';

export const DeepLinkHandlerContext = createContext<(url: string) => void>(noop);

/** Gives what opens a link to a place of the app. */
export const useDeepLinkHandler = () => useContext(DeepLinkHandlerContext);
