import { interpolate } from 'helpers/templates';
import { components, screens } from '.';

const { groupDetails } = screens.corv.groups;
const { portForwarding } = screens.corv.wifiSettings;
const { stepper } = screens.mobile.stashpotRollData;
const { optionTitle, suffix } = components.productOptionsSelection;

test.each([
  ['one device', groupDetails.details.devicesConnected(1), '1 device connected'],
  ['no device', groupDetails.details.devicesConnected(0), '0 devices connected'],
  ['no rule', portForwarding.numberOfActiveRules(0), '0 rules active'],
  ['one rule added', portForwarding.added(1), 'Port forward rule added'],
  ['unknown number of rules added', portForwarding.added(), 'Port forward rules added'],
  ['a single port', portForwarding.summaryOfPorts.portNumbers(80, 80, false), '80  '],
  ['a range of ports', portForwarding.summaryOfPorts.portNumbers(80, 90, true), '80 - 90 '],
  ['both protocols', portForwarding.summaryOfPorts.protocol('TCP_AND_UDP'), 'TCP/UDP'],
  [
    'a schedule that ends in the morning',
    groupDetails.details.downtime('Bedtime', { hour: 7, minute: 5 }),
    'Bedtime until 07:05',
  ],
  [
    'a schedule that ends on the hour, for which the server sends no minutes',
    groupDetails.details.downtime('Bedtime', { hour: 7, minute: null }),
    'Bedtime until 07:00',
  ],
  ['a customer without a first name', screens.myProfile.signOut.title(''), 'Sign out'],
  ['a customer by name', screens.myProfile.signOut.title('Ada'), 'Not Ada? Sign out'],
  [
    'the first item, counted from 0',
    components.genericCarousel.itemCountText(0, 3),
    'Item 1 of 3.',
  ],
  ['the first item, counted from 1', components.radioImage.accessibilityHint(1, 3), 'Item 1 of 3'],
  ['a paused story', components.stories.playPause(true), 'Play'],
  [
    'the last step, with a next value',
    stepper.incrementButtonAccessibilityLabel('2GB', '3GB', true),
    'Current value is 2GB Increment',
  ],
  ['a contract', interpolate(optionTitle.contractTitle, { duration: 24 }), '24 month contract'],
  ['a contract without a length', interpolate(optionTitle.contractTitle, { duration: 0 }), ''],
  ['an offer without an end', interpolate(suffix.withOffer, { duration: undefined }), ''],
])('formats the text for %s', (_, text, expected) => {
  expect(text).toBe(expected);
});
