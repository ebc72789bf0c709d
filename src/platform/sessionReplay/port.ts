import type { WebViewWrapper } from 'platform/webFrame/port';
import type { ComponentType, PropsWithChildren } from 'react';

/** The service that records how screens are used. It takes nothing until it is opted in. */
export type SessionReplay = {
  optIn(): void;
  optOut(): void;
  start(): void;
  /** Whether recordings hide every text and picture, as they do at first. */
  setDefaultMasking(isMasked: boolean): void;
  sendVariable(key: string, value: string): void;
  sendScreenView(name: string): void;
  /** The service's own tools are opened through addresses that reach the app. */
  handleUrl(url: string): void;
  /** Reports the address of each new recording. Returns how to stop. */
  subscribeToLink(listener: (link: string) => void): () => void;
  /** Recordings show what stands inside as a blank area. */
  Mask: ComponentType<PropsWithChildren>;
  /** Lets the recording go on in a web frame that is given this as its `Wrapper`. */
  WebViewWrapper: WebViewWrapper;
};
