import { authorisation } from './authorisation';

/**
 * True for the link with which the sign-in page returns to the app. Android delivers it like a deep
 * link, but it contains the authorisation code and must not be handled as one.
 */
export const isSignInRedirect = (url: string) => url.startsWith(authorisation.redirectUrl);
