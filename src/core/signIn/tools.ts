import type { Store } from '@reduxjs/toolkit';
import type { QueryClient } from '@tanstack/react-query';
import type { DataLayer } from 'core/dataLayer/useDataLayer';
import type { RootState } from 'core/store';
import { EventAction, EventError } from 'helpers/events';

type Services = {
  dataLayer: DataLayer;
  queryClient: Pick<QueryClient, 'clear'>;
  // The sign-out does not wait for these three calls. They retry by themselves if they fail.
  resetPushContact(): void;
  cleanUpPush(): void;
  logOutOfChat(): void;
  analytics: {
    trackLogin(element: string, territory: 'gb' | 'roi'): void;
    trackLogout(): void;
    trackError(hub: string, screen: string, message: string): void;
  };
};

/** The dependencies of a session. */
export type SessionTools = {
  store: Pick<Store<RootState>, 'getState' | 'dispatch'>;
  /**
   * Writes the store to the device's storage immediately. Without this call, changes are written in
   * small steps.
   */
  save(): Promise<unknown>;
  /** Returns the services that were passed in at the latest render. */
  getServices(): Services;
};

type Details = Record<string, unknown>;

export const emitAuthEvent = (
  { getServices }: SessionTools,
  location: string,
  message: string,
  details?: Details,
) => getServices().dataLayer.emitEvent(EventAction.AUTH_EVENT, location, { message, ...details });

export const emitAuthError = ({ getServices }: SessionTools, location: string, details: Details) =>
  getServices().dataLayer.emitEvent(EventError.AUTH_ERROR, location, details);
