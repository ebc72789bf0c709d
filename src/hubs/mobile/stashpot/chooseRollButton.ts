type Facts = { rollsInApp: boolean; isUnlimitedOnly: boolean; canRollData: boolean };

/** Returns the key of the button that opens the saved data, or undefined for no button. */
export function chooseRollButton({ rollsInApp, isUnlimitedOnly, canRollData }: Facts) {
  if (isUnlimitedOnly) return 'view.data';
  if (!rollsInApp) return 'roll.data';
  return canRollData ? 'native-roll-data' : undefined;
}
