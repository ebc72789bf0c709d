import type { ComponentType, PropsWithChildren } from 'react';

/** The service that records how screens are used. */
export type SessionReplay = {
  /** Reports the address of each new recording. Returns how to stop. */
  subscribeToLink(listener: (link: string) => void): () => void;
  /** Recordings show what stands inside as a blank area. */
  Mask: ComponentType<PropsWithChildren>;
};
