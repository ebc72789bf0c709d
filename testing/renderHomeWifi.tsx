import { act } from '@testing-library/react-native';
import { setIsReduceMotionsEnabled } from 'core/store/appStatusSlice';
import { ToastNotificationProvider } from 'design/toast';
import { CorvaneProvider } from 'hubs/broadband/network/provider';
import { shownAlerts } from 'platform/alert/memory';
import type { ReactElement } from 'react';
import { type Options, renderInApp } from './renderInApp';
import { withHomeWifi } from './withHomeWifi';

/**
 * Renders a home Wi-Fi screen for a sample customer, by default Amara. The screen appears when the
 * hub has loaded, so start with `findBy…`. Toasts are rendered too.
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
  // Switch animations off. Otherwise, the screens of a flow could appear after the test has ended.
  act(() => void app.store.dispatch(setIsReduceMotionsEnabled(true)));
  return { ...app, alerts: shownAlerts };
}
