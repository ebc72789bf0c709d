import type { AccountRow } from 'account/profile/accountRows';
import { isDebugEnabled } from 'config/settings';
import type { Route } from 'design/navigation';
import { developerRoutes, getAccountRows } from 'developer/routes';

// Both functions check first whether this is a debug build. In all other builds, `metro.config.js`
// replaces the modules in `developer/` with empty ones.

export const getDeveloperScreens = (place: keyof typeof developerRoutes): readonly Route[] =>
  isDebugEnabled() ? developerRoutes[place] : [];

export const getDeveloperRows = (): readonly AccountRow[] =>
  isDebugEnabled() ? getAccountRows() : [];
