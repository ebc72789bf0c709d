/** The service that sends messages to this device. */
export type Push = {
  start(): Promise<void>;
  /** Unties the device from the customer who signs out. */
  forgetCustomer(): Promise<void>;
};
