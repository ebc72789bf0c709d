/** The route params that the first step passes to the next one. */
export type NewProfile = { groupName: string; avatarID?: string };

/** The route params of the success screen. */
export type CreatedProfile = NewProfile & {
  /** Known even before the hub lists the profile. */
  groupReference?: string;
  /** The references of the profile's devices that are online. */
  selectedDevices?: string[];
  isSelectedDevices: boolean;
};
