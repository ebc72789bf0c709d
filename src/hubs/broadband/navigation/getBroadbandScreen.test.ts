import { getBroadbandScreen } from './getBroadbandScreen';

test.each([
  [true, true, 'broadbandHub.screen'],
  [false, true, 'broadbandProspectRoi.screen'],
  [false, false, 'broadbandProspect.screen'],
])(
  'the tab of customers (with broadband: %s, in Ireland: %s) is %s',
  (isExistingCustomer, isRoiCustomer, screen) => {
    expect(getBroadbandScreen({ isExistingCustomer, isRoiCustomer })).toBe(screen);
  },
);
