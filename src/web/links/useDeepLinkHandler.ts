import { noop } from 'helpers/values';

type DeepLinkHandler = (url: string) => void;

/** Gives what opens a link to a place of the app. */
export const useDeepLinkHandler = (): DeepLinkHandler => noop;
