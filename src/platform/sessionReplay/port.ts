/** The service that records how screens are used. */
export type SessionReplay = {
  /** Reports the address of each new recording. Returns how to stop. */
  subscribeToLink(listener: (link: string) => void): () => void;
};
