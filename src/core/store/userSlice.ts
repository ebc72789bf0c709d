import {
  createSelector,
  createSlice,
  current,
  lruMemoize,
  type PayloadAction,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { replaceEqualDeep } from '@tanstack/react-query';
import {
  type ConsentFlag,
  consentTable,
  defaultConsents,
  type UserConsents,
  UserConsentTypes,
} from 'helpers/consents';
import { EN_GB, EN_IE, type Locale } from 'helpers/locales';
import { CAN_ROLL_STASHPOT, hasPermission, type Permission, VIEW_BILL } from 'helpers/permissions';
import { isNotEmpty } from 'helpers/values';
import { shallowEqual } from 'react-redux';
import type { AuthState } from './authSlice';
import { getIsSessionExpired } from './getIsSessionExpired';
import { type SessionContext, sessionContext } from './sessionContexts';

type SessionContexts = Partial<Record<SessionContext, { quoteCreated?: boolean }>>;

export type UserState = {
  /** Steps that the customer still has to complete, such as verifying their email address. */
  actions?: { name?: string | null }[] | null;
  isAuthenticated: boolean;
  /**
   * A new id for each sign-in. Data in other storage is marked with it, and is only valid for that
   * sign-in.
   */
  signInId?: string;
  canAccessApp?: boolean;
  canAccessAppOverride?: boolean;
  canSignCCA: boolean;
  canAddRemoveRestoreAddOns: boolean;
  consents: UserConsents;
  additionalPermissions?: Permission[];
  locale: Locale;
  isFirstVisit: boolean;
  isGuest: boolean;
  optimizelyId?: string;
  adobeAmcvData?: string;
  sessionContexts: SessionContexts;
};

const initialState: UserState = {
  actions: null,
  isAuthenticated: false,
  canSignCCA: false,
  canAddRemoveRestoreAddOns: false,
  consents: defaultConsents,
  locale: EN_GB,
  isFirstVisit: true,
  isGuest: false,
  sessionContexts: {},
};

type JourneyStarted = UnknownAction & {
  payload: { sessionContext: SessionContext; existingSession?: boolean };
};

const isJourneyStarted = (action: UnknownAction): action is JourneyStarted =>
  action.type === 'user/startJourney/fulfilled';

export const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setUser: (
      state,
      { payload }: PayloadAction<Partial<Omit<UserState, 'locale'>> & { locale?: Locale | null }>,
    ) => {
      const user = current(state);
      // Keep the same object if nothing has changed. Otherwise, every hub would re-render.
      return replaceEqualDeep(user, {
        ...user,
        ...payload,
        isFirstVisit: false,
        locale: payload.locale ?? user.locale,
      });
    },
    clearUser: ({ consents }) => ({ ...initialState, consents, isFirstVisit: false }),
    resetUser: () => initialState,
    updateSessionContexts: (state, { payload }: PayloadAction<SessionContexts>) => {
      Object.assign(state.sessionContexts, payload);
    },
    setQuoteCreatedForSessionContext: (
      { sessionContexts },
      { payload: name }: PayloadAction<SessionContext>,
    ) => {
      sessionContexts[name] = { ...sessionContexts[name], quoteCreated: true };
    },
    // Called whenever a sales session begins. Like `setUser`, keeps the same object if it can.
    clearSessionContexts: (state) => {
      if (isNotEmpty(state.sessionContexts)) state.sessionContexts = {};
    },
    updateConsent: (state, { payload }: PayloadAction<UserConsents>) => {
      Object.assign(state.consents, payload);
    },
  },
  extraReducers: (builder) =>
    builder.addMatcher(isJourneyStarted, (state, { payload }) => {
      if (!payload.existingSession) state.sessionContexts = { [payload.sessionContext]: {} };
    }),
});

export const {
  setUser,
  clearUser,
  resetUser,
  updateSessionContexts,
  setQuoteCreatedForSessionContext,
  clearSessionContexts,
  updateConsent,
} = userSlice.actions;

type State = { user: UserState };

export const selectUser = createSelector([(state: State) => state.user], (user) => ({
  ...user,
  isUKCustomer: user.locale === EN_GB,
  isRoiCustomer: user.locale === EN_IE,
}));

export const selectUserPermissions = createSelector(
  [selectUser],
  ({ isUKCustomer, additionalPermissions }) => ({
    canViewBill: isUKCustomer || hasPermission(additionalPermissions, VIEW_BILL),
    canRollStashpot: isUKCustomer || hasPermission(additionalPermissions, CAN_ROLL_STASHPOT),
  }),
);

export const selectUserConsents = createSelector(
  [(state: State) => state.user.consents],
  (consents) => ({
    ...(Object.fromEntries(
      consentTable.map(({ id, flag }) => [flag, consents[id] ?? false]),
    ) as Record<ConsentFlag, boolean>),
    // Only analytics distinguishes "not decided yet" (null) from "no".
    adobeAnalyticsConsent: consents[UserConsentTypes.AdobeAnalytics] ?? null,
  }),
  { memoize: lruMemoize, memoizeOptions: { equalityCheck: shallowEqual } },
);

export const selectVendraSessionContext = ({ user }: State) =>
  user.sessionContexts[sessionContext.vendra];

export const selectIsVendraQuoteCreated = (state: State) =>
  selectVendraSessionContext(state)?.quoteCreated ?? false;

/** True if the sales session has expired, so that its basket must be refetched. */
export const selectShouldFetchBasket = (state: State & { auth: AuthState }) => {
  const { gsmSessionId, gsmSessionIdLastUpdated } = state.auth;
  return Boolean(
    selectVendraSessionContext(state) &&
      gsmSessionId &&
      gsmSessionIdLastUpdated &&
      getIsSessionExpired({ gsmSessionId, gsmSessionIdLastUpdated }),
  );
};
