/** Stores secrets on the device, one for each service. */
export type Keychain = {
  read(service: string): Promise<string | null>;
  write(service: string, secret: string): Promise<void>;
  reset(service: string): Promise<void>;
};
