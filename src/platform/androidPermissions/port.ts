export type Permission = `android.permission.${
  | 'READ_PHONE_STATE'
  | 'ACCESS_FINE_LOCATION'
  | 'ACCESS_COARSE_LOCATION'}`;

/** What Android lets an app do only once the customer has agreed. */
export type AndroidPermissions = {
  isGranted(permission: Permission): Promise<boolean>;
  /** Lets the system ask for them in one question. Answers with those that were granted. */
  request(permissions: Permission[]): Promise<Permission[]>;
};
