import { act, screen } from '@testing-library/react-native';
import { remoteValues } from 'platform/remoteConfig/memory';
import type { NavigationEvent, WebFrameProps } from 'platform/webFrame/port';

export const site = 'https://www.orvo.example';

/** Allows the operator's site. Without this, no web page loads. */
export const allowSite = () => Object.assign(remoteValues, { allowed_hosts: ['orvo.example'] });

/** Waits for the web view on the screen. Returns functions that act as the page inside it. */
export async function playWebPage() {
  await screen.findByTestId('web-view');
  const getFrame = () =>
    screen.getByTestId('web-view', { includeHiddenElements: true }).props as WebFrameProps;

  return {
    getFrame,
    /**
     * Loads a page in the same steps as an iPhone does. Returns false if the app did not allow the
     * page.
     */
    goTo(url: string, details: Partial<NavigationEvent> = {}) {
      const event = { url, canGoBack: true, loading: true, navigationType: 'click', ...details };
      const end = { ...event, loading: false, navigationType: undefined };
      if (!getFrame().onShouldStartLoad({ url, isMainDocument: true })) return false;
      act(() => {
        getFrame().onLoadStart(event);
        getFrame().onNavigationStateChange(event);
        getFrame().onLoadEnd(end);
        getFrame().onNavigationStateChange(end);
      });
      return true;
    },
    post(message: object | string) {
      const data = typeof message === 'string' ? message : JSON.stringify(message);
      const event = { url: getFrame().uri, canGoBack: false, loading: false, data };
      return act(async () => getFrame().onMessage(event));
    },
  };
}
