import { isDebugEnabled } from 'config/settings';
import type { Route } from 'design/navigation';
import { developerRoutes } from 'developer/routes';

/** None in a build that is not for developers: there `metro.config.js` leaves their room empty. */
export const getDeveloperScreens = (place: keyof typeof developerRoutes): readonly Route[] =>
  isDebugEnabled() ? developerRoutes[place] : [];
