/** The states in which a product can be shown. Editors provide content for some of them. */
export const ContentStates = {
  RESTRICTED_ONLINE: 'restricted-online',
  IN_CONTRACT: 'in-contract',
  ACTIVE: 'active',
  OPTIONS_ACTIVE: 'options:active',
  OPTIONS_ACTIVE_REVERT: 'options:active:revert',
  OPTIONS_ACTIVE_UPDATE: 'options:active:update',
  OPTIONS_ACTIVE_REMOVE: 'options:active:remove',
  NOT_OWNED: 'not-owned',
  OPTIONS_NOT_OWNED: 'options:not-owned',
  OPTIONS_NOT_OWNED_SELECTED: 'options:not-owned:selected',
  ADDING: 'adding',
  UPDATING: 'updating',
  OPTIONS_ADDING: 'options:adding',
  OPTIONS_ADDING_UPDATE: 'options:adding:update',
  DOWNGRADING: 'downgrading',
  OPTIONS_DOWNGRADING: 'options:downgrading',
  OUT_OF_STOCK: 'out-of-stock',
} as const;

export type ContentState = (typeof ContentStates)[keyof typeof ContentStates];
