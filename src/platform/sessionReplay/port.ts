import type { WebViewWrapper } from 'platform/webFrame/port';
import type { ComponentType, PropsWithChildren } from 'react';

/** The service that records how screens are used. It records nothing before the opt-in. */
export type SessionReplay = {
  optIn(): void;
  optOut(): void;
  start(): void;
  /** Sets whether recordings hide all text and pictures. They do by default. */
  setDefaultMasking(isMasked: boolean): void;
  sendVariable(key: string, value: string): void;
  sendScreenView(name: string): void;
  /** Handles the addresses that open the service's own tools. */
  handleUrl(url: string): void;
  /**
   * Calls the listener with the address of each new recording. Returns a function that unsubscribes
   * it.
   */
  subscribeToLink(listener: (link: string) => void): () => void;
  /** Recordings show the children as a blank area. */
  Mask: ComponentType<PropsWithChildren>;
  /** Pass this as the `Wrapper` of a web frame to continue the recording inside it. */
  WebViewWrapper: WebViewWrapper;
};
