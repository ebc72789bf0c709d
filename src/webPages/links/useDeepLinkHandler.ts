import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';

export const DeepLinkHandlerContext = createContext<(url: string) => void>(noop);

/** Returns a function that opens a link to a screen of the app. */
export const useDeepLinkHandler = () => useContext(DeepLinkHandlerContext);
