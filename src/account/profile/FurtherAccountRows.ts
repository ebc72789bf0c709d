import { createContext } from 'react';
import type { AccountRow } from './accountRows';

/** Provides the rows that the app adds to the account's menu, above "Sign out". */
export const FurtherAccountRows = createContext<() => readonly AccountRow[]>(() => []);
