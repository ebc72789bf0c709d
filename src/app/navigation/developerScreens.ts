import type { AccountRow } from 'account/profile/accountRows';
import { isDebugEnabled } from 'config/settings';
import type { Route } from 'design/navigation';
import { developerRoutes, getAccountRows } from 'developer/routes';

// Both check the build first, because `metro.config.js` replaces the modules in `developer/` with
// empty ones in builds without debug features.

export const getDeveloperScreens = (place: keyof typeof developerRoutes): readonly Route[] =>
  isDebugEnabled() ? developerRoutes[place] : [];

export const getDeveloperRows = (): readonly AccountRow[] =>
  isDebugEnabled() ? getAccountRows() : [];
