import type { ComponentType, ReactElement, Ref } from 'react';

/** Where the frame stands. */
export type PageEvent = { url: string; canGoBack: boolean; loading: boolean };

export type NavigationEvent = PageEvent & {
  /** Such as "click". Android names none. */
  navigationType?: string;
};

/** A text posted to the app. The address is the sender's, which may be something the page embeds. */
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

/** Stands directly around a phone's own web view, and may change its properties. */
export type WebViewWrapper = ComponentType<{ children: ReactElement<object> }>;

export type WebFrameProps = {
  ref?: Ref<WebFrameHandle>;
  /** The first page. Another one needs another frame. */
  uri: string;
  /**
   * Sent with the first request, and never a reason to repeat it: they may change while the frame
   * is open. Browsers send neither these nor the user agent.
   */
  headers?: Record<string, string>;
  userAgent: string;
  isInspectable: boolean;
  mediaCapturePermissionGrantType?: MediaCaptureGrant;
  Wrapper?: WebViewWrapper;
  /** Scripts post to the app through `window.ReactNativeWebView.postMessage(text)`. */
  scriptBeforeEachPage?: string;
  scriptAfterEachPage?: string;
  /** Refusing leaves the page where it is. Not every platform asks about every load. */
  onShouldStartLoad(request: LoadRequest): boolean;
  onLoadStart(event: PageEvent): void;
  /** Also after a load that failed. */
  onLoadEnd(event: PageEvent): void;
  onNavigationStateChange(event: NavigationEvent): void;
  onMessage(event: MessageEvent): void;
  onError(event: LoadError): void;
  onHttpError(event: HttpError): void;
  onContentProcessDidTerminate(event: { url: string }): void;
  onFileDownload(url: string): void;
};

/** Shows web pages, and tells of all they do. */
export type WebFrameComponent = ComponentType<WebFrameProps>;
