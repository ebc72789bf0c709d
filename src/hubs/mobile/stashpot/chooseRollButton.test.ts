import { chooseRollButton } from './chooseRollButton';

test.each([
  [{ rollsInApp: true, isUnlimitedOnly: false, canRollData: true }, 'native-roll-data'],
  [{ rollsInApp: true, isUnlimitedOnly: false, canRollData: false }, undefined],
  [{ rollsInApp: true, isUnlimitedOnly: true, canRollData: false }, 'view.data'],
  [{ rollsInApp: false, isUnlimitedOnly: true, canRollData: false }, 'view.data'],
  [{ rollsInApp: false, isUnlimitedOnly: false, canRollData: false }, 'roll.data'],
])('with %j, the button for rolling data is %s', (facts, key) =>
  expect(chooseRollButton(facts)).toBe(key),
);
