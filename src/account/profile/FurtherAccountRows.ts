import { createContext } from 'react';
import type { AccountRow } from './accountRows';

/** What the app adds to the account's menu, above the sign-out. */
export const FurtherAccountRows = createContext<() => readonly AccountRow[]>(() => []);
