import { authorisation } from './authorisation';

/** On Android the sign-in page answers with a link to the app, code and all. It is no deep link. */
export const isSignInRedirect = (url: string) => url.startsWith(authorisation.redirectUrl);
