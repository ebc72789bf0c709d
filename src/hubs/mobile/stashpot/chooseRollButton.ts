type Facts = { rollsInApp: boolean; isUnlimitedOnly: boolean; canRollData: boolean };

/** The key of the button that leads to the saved data, if the customer has one. */
export function chooseRollButton({ rollsInApp, isUnlimitedOnly, canRollData }: Facts) {
  if (isUnlimitedOnly) return 'view.data';
  if (!rollsInApp) return 'roll.data';
  return canRollData ? 'native-roll-data' : undefined;
}
