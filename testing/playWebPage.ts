import { act, screen } from '@testing-library/react-native';
import { remoteValues } from 'platform/remoteConfig/memory';
import type { NavigationEvent, WebFrameProps } from 'platform/webFrame/port';
import { Platform } from 'react-native';

export const site = 'https://www.orvo.example';

/** Allows the operator's site. Without this, no web page loads. */
export const allowSite = () => Object.assign(remoteValues, { allowed_hosts: ['orvo.example'] });

type PageDetails = Partial<NavigationEvent> & { statusCode?: number };

/** Waits for the web view on the screen. Returns functions that act as the page inside it. */
export async function playWebPage() {
  await screen.findByTestId('web-view');
  const getFrame = () =>
    screen.getByTestId('web-view', { includeHiddenElements: true }).props as WebFrameProps;

  return {
    getFrame,
    /**
     * Loads a page in the same steps as a phone does. Returns false if the app did not allow the
     * page.
     */
    goTo(url: string, { statusCode = 200, ...details }: PageDetails = {}) {
      const isAndroid = Platform.OS === 'android';
      const navigationType = isAndroid ? undefined : 'click';
      const event = { url, canGoBack: true, loading: true, navigationType, ...details };
      const start = () => {
        getFrame().onLoadStart(event);
        getFrame().onNavigationStateChange(event);
      };
      const end = (loading: boolean) => {
        const page = { ...event, loading, navigationType: undefined };
        getFrame().onLoadEnd(page);
        getFrame().onNavigationStateChange(page);
      };
      const reportStatus = () =>
        statusCode >= 400 && getFrame().onHttpError({ url, statusCode, description: '' });

      const isAllowed = getFrame().onShouldStartLoad({ url, isMainDocument: true });
      act(() => {
        if (isAndroid) {
          // Android also reports the end of a refused load. The open page may still be loading.
          if (!isAllowed) return end(true);
          reportStatus();
          start();
          // Most pages change their own history, and Android reports another start then.
          start();
        } else {
          if (!isAllowed) return;
          start();
          reportStatus();
        }
        end(false);
      });
      return isAllowed;
    },
    /** Fails to load a page, in the same steps as a phone does. */
    fail(url: string) {
      const isAndroid = Platform.OS === 'android';
      const event = { url, canGoBack: false, loading: false };
      act(() => {
        if (isAndroid) getFrame().onLoadEnd(event);
        else getFrame().onLoadStart({ ...event, loading: true });
        getFrame().onError({ url, code: -1, description: 'No answer' });
        getFrame().onLoadEnd(event);
        if (!isAndroid) return;
        getFrame().onLoadStart(event);
        getFrame().onNavigationStateChange(event);
      });
    },
    post(message: object | string) {
      const data = typeof message === 'string' ? message : JSON.stringify(message);
      const event = { url: getFrame().uri, canGoBack: false, loading: false, data };
      return act(async () => getFrame().onMessage(event));
    },
  };
}
