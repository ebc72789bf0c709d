/** The service that sends messages to this device. */
export type Push = {
  /** Unties the device from the customer who signs out. */
  forgetCustomer(): Promise<void>;
};
