import type { ComponentType, ReactElement, Ref } from 'react';

/** The state of the frame and its open page. */
export type PageEvent = {
  url: string;
  canGoBack: boolean;
  loading: boolean;
};

export type NavigationEvent = PageEvent & {
  /** For example "click". Missing on Android. */
  navigationType?: string;
};

/**
 * A string that a page has posted to the app. The address is that of the sender, which can be a
 * page embedded in the open one.
 */
export type MessageEvent = PageEvent & { data: string };

export type LoadRequest = { url: string; isMainDocument: boolean };
export type LoadError = { url: string; domain?: string; code: number; description: string };
export type HttpError = { url: string; statusCode: number; description: string };

export type MediaCaptureGrant =
  'grant' | 'deny' | 'prompt' | 'grantIfSameHostElsePrompt' | 'grantIfSameHostElseDeny';

export type WebFrameHandle = {
  goBack(): void;
  reload(): void;
  stopLoading(): void;
  injectJavaScript(script: string): void;
};

/** Wraps a phone's own web view directly, and may change its props. */
export type WebViewWrapper = ComponentType<{ children: ReactElement<object> }>;

export type WebFrameProps = {
  ref?: Ref<WebFrameHandle>;
  /** The first page. To open another address, mount another frame. */
  uri: string;
  /**
   * Sent with the first request only. A later change does not repeat the request. Browsers send
   * neither these headers nor the user agent.
   */
  headers?: Record<string, string>;
  userAgent: string;
  /** Takes the page out of the keyboard's reach. The page keeps its state. */
  isCovered?: boolean;
  isInspectable: boolean;
  mediaCapturePermissionGrantType?: MediaCaptureGrant;
  Wrapper?: WebViewWrapper;
  /** Scripts post to the app with `window.ReactNativeWebView.postMessage(text)`. */
  scriptBeforeEachPage?: string;
  scriptAfterEachPage?: string;
  /**
   * Returns false to block the load and keep the open page. Not every platform calls this for every
   * load.
   */
  onShouldStartLoad(request: LoadRequest): boolean;
  onLoadStart(event: PageEvent): void;
  /** Also called after a failed load. */
  onLoadEnd(event: PageEvent): void;
  onNavigationStateChange(event: NavigationEvent): void;
  onMessage(event: MessageEvent): void;
  onError(event: LoadError): void;
  onHttpError(event: HttpError): void;
  /**
   * Phones end a page's process to save memory, for example while the customer uses their bank's app.
   * The frame then stays blank. To show a page, mount another frame.
   */
  onContentProcessDidTerminate(event: { url: string }): void;
  onFileDownload(url: string): void;
};

/** Shows web pages, and reports their loads, messages and errors. */
export type WebFrameComponent = ComponentType<WebFrameProps>;
