import { act } from '@testing-library/react-native';
import { setIsReduceMotionsEnabled } from 'core/store/appStatusSlice';
import { ToastNotificationProvider } from 'design/toast';
import { CorvaneProvider } from 'hubs/broadband/network/provider';
import { shownAlerts } from 'platform/alert/memory';
import type { ReactElement } from 'react';
import { type Options, renderInApp } from './renderInApp';
import { withHomeWifi } from './withHomeWifi';

/**
 * Draws a screen of home Wi-Fi over a sample customer's home, Amara's unless told otherwise.
 * It appears once the hub is known, so begin with `findBy…`. Toasts are drawn too.
 */
export function renderHomeWifi(element: ReactElement | null, options: Options = {}) {
  shownAlerts.length = 0;
  const app = renderInApp(element, {
    ...options,
    surround: (screens) =>
      withHomeWifi(
        <CorvaneProvider>
          {screens}
          <ToastNotificationProvider />
        </CorvaneProvider>,
      ),
  });
  // A flow's screens take their places at once, and not after the test has ended.
  act(() => void app.store.dispatch(setIsReduceMotionsEnabled(true)));
  return { ...app, alerts: shownAlerts };
}
