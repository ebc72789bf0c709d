/** What the naming step hands on. */
export type NewProfile = { groupName: string; avatarID?: string };

/** What the success screen is told. */
export type CreatedProfile = NewProfile & {
  /** The references of those of its devices that are online. */
  selectedDevices?: string[];
  isSelectedDevices: boolean;
};
