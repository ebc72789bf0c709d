export type Permission = `android.permission.${
  | 'READ_PHONE_STATE'
  | 'ACCESS_FINE_LOCATION'
  | 'ACCESS_COARSE_LOCATION'}`;

/** Android permissions that need the customer's consent. */
export type AndroidPermissions = {
  isGranted(permission: Permission): Promise<boolean>;
  /**
   * Requests all these permissions in one dialog. Resolves with the permissions that were granted.
   */
  request(permissions: Permission[]): Promise<Permission[]>;
};
