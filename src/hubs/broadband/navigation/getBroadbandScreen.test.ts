import { getBroadbandScreen } from './getBroadbandScreen';

test.each([
  [true, true, 'broadbandHub.screen'],
  [false, true, 'broadbandProspectRoi.screen'],
  [false, false, 'broadbandProspect.screen'],
])('has broadband: %s, in Ireland: %s', (isExistingCustomer, isRoiCustomer, screen) => {
  expect(getBroadbandScreen({ isExistingCustomer, isRoiCustomer })).toBe(screen);
});
