import type { Router } from './keepFirstScreen';

const keepRouter = (router: Router) => router;

/** Returns the router unchanged on phones, which have no browser history. */
export const useKeepPages = () => keepRouter;
