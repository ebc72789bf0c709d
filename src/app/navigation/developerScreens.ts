import type { AccountRow } from 'account/profile/accountRows';
import { isDebugEnabled } from 'config/settings';
import type { Route } from 'design/navigation';
import { developerRoutes, getAccountRows } from 'developer/routes';

// A build that is not for developers has none: there `metro.config.js` leaves their room empty.

export const getDeveloperScreens = (place: keyof typeof developerRoutes): readonly Route[] =>
  isDebugEnabled() ? developerRoutes[place] : [];

export const getDeveloperRows = (): readonly AccountRow[] =>
  isDebugEnabled() ? getAccountRows() : [];
