import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';

type Push = {
  /** The link of the message that opened the app, until it has been followed. */
  getPushDeeplinkUrl(): string | undefined;
  setPushDeeplinkUrl(url?: string): void;
};

export const AirshipContext = createContext<Push>({
  getPushDeeplinkUrl: () => undefined,
  setPushDeeplinkUrl: noop,
});

export const useAirshipContext = () => useContext(AirshipContext);
