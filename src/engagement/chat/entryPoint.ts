import { EventError } from 'helpers/events';
import { storage } from 'platform/storage';
import { type Emit, emitFailure } from './emitFailure';

/**
 * Stores the campaign of the page that last opened a conversation. A sign-out does not remove it.
 */
export const LP_ENTRY_POINT_STORAGE_KEY = 'live_person_entry_point';

export const getEntryPointFromStorage = (emit: Emit) =>
  storage
    .getItem(LP_ENTRY_POINT_STORAGE_KEY)
    .catch(
      emitFailure(emit, EventError.GET_LOCAL_STORAGE_ERROR, 'function.getEntryPointFromStorage'),
    );

export async function setEntryPointToStorage(entryPoint: string, emit: Emit) {
  await storage
    .setItem(LP_ENTRY_POINT_STORAGE_KEY, entryPoint)
    .catch(
      emitFailure(emit, EventError.SET_LOCAL_STORAGE_ERROR, 'function.setEntryPointToStorage'),
    );
}
