/** The service through which customers write with the operator's staff. */
export type Chat = {
  logOut(): Promise<void>;
};
