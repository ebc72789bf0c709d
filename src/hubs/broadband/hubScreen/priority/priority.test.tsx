import { renderHook } from '@testing-library/react-native';
import { FontScaleContext } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import { Device, type DeviceRecord } from '../../network/model';
import { choosePrioritisationScreen } from './prioritisationFlow';
import { usePrioritisationBannerConfig } from './usePrioritisationBannerConfig';

test.each([
  [false, true, true, ScreenNames.CORV_DEVICE_PRIORITISATION_UPSELL],
  [true, true, true, ScreenNames.CORV_MANAGE_DEVICE_PRIORITISATION],
  [true, false, true, ScreenNames.CORV_SELECT_DEVICE_TO_PRIORITISE],
  [true, false, false, undefined],
])(
  'with Wi-Fi pack %s, active priority %s and earlier priority %s, the flow opens %s',
  (hasWifiPack, isPrioritising, hasPrioritisedBefore, screen) => {
    const customer = { hasWifiPack, isPrioritising, hasPrioritisedBefore };
    expect(choosePrioritisationScreen(customer)).toBe(screen);
  },
);

const sections = ['offline', 'wired', 'paused', 'downtime', 'default'].map((state) => ({
  key: `banner.${state}`,
  body_text: `is ${state}`,
}));

function configure(record: DeviceRecord, fontScale = 1) {
  const endsAt = new Date(new Date().setHours(23, 59)).toISOString();
  const device = new Device({
    name: 'Laptop',
    connection: { status: 'ONLINE' },
    prioritisation: { endsAt },
    ...record,
  });
  const { result } = renderHook(() => usePrioritisationBannerConfig(device), {
    wrapper: ({ children }) => <FontScaleContext value={fontScale}>{children}</FontScaleContext>,
  });
  return result.current.getBannerConfig(sections);
}

const paused = { pause: { type: 'PAUSED' } } as const;
const inDowntime = { group: { pause: { type: 'DOWNTIME' } } } as const;

test.each<[DeviceRecord, string, string]>([
  [{}, 'Laptop is default 23:59.', ''],
  [{ ...paused, connection: { status: 'OFFLINE' } }, 'Laptop is offline', '-offline'],
  [
    { ...paused, connection: { status: 'ONLINE', connectionType: 'WIRED' } },
    'Laptop is wired',
    '-wired',
  ],
  [{ ...paused, ...inDowntime }, 'Laptop is paused', '-paused'],
  [inDowntime, 'Laptop is downtime', '-downtime'],
])('the banner for %j says "%s"', (record, text, suffix) => {
  const analyticsElement = `manage-prioritisation-banner${suffix}`;
  expect(configure(record)).toMatchObject({ text, analyticsElement });
});

test.each([
  ['🎮'.repeat(20), 1, '🎮'.repeat(20)],
  ['🎮'.repeat(21), 1, `${'🎮'.repeat(17)}...`],
  ['The family’s laptop', 1.3, 'The famil...'],
])('"%s" at font scale %s is shown as "%s", but read out in full', (name, fontScale, shown) => {
  expect(configure({ name, ...paused }, fontScale)).toMatchObject({
    text: `${shown} is paused`,
    accessibilityLabel: `${name} is paused`,
  });
});
