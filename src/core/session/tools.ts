import type { Store } from '@reduxjs/toolkit';
import type { QueryClient } from '@tanstack/react-query';
import type { DataLayer } from 'core/dataLayer/useDataLayer';
import type { RootState } from 'core/store';
import { EventAction, EventError } from 'helpers/events';

type Services = {
  dataLayer: DataLayer;
  queryClient: Pick<QueryClient, 'clear'>;
  // These three see their work through by themselves, however long it takes.
  resetPushContact(): void;
  cleanUpPush(): void;
  logOutOfChat(): void;
  analytics: {
    trackLogin(element: string, territory: 'gb' | 'roi'): void;
    trackLogout(): void;
    trackError(hub: string, screen: string, message: string): void;
  };
};

/** What a session works with. */
export type SessionTools = {
  store: Pick<Store<RootState>, 'getState' | 'dispatch'>;
  /** Brings what the store holds to the device's storage at once, not little by little. */
  save(): Promise<unknown>;
  /** The services as they are at that moment. */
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
