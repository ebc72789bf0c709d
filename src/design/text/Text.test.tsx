import { fireEvent, render, screen } from '@testing-library/react-native';
import { remoteValues } from 'platform/remoteConfig/memory';
import { type PropsWithChildren, useContext } from 'react';
import { AnalyticsContext } from 'telemetry/analytics/useAnalytics';
import { Text } from './Text';

const trackPress = jest.fn();

function Tracked({ children }: PropsWithChildren) {
  const analytics = useContext(AnalyticsContext);
  return <AnalyticsContext value={{ ...analytics, trackPress }}>{children}</AnalyticsContext>;
}

test('a pressable text is a link that reports its name before it acts', () => {
  const open = jest.fn(() => expect(trackPress.mock.calls).toEqual([['terms']]));
  render(
    <Text onPress={open} analyticsElement="terms">
      Terms
    </Text>,
    { wrapper: Tracked },
  );
  fireEvent.press(screen.getByRole('link', { name: 'Terms' }));
  expect(open).toHaveBeenCalledWith();
});

test.each([
  [true, true],
  [false, false],
])('while sessions are recorded: %s, personal text is masked: %s', (isRecorded, isMasked) => {
  remoteValues.feature_flag_enable_contentsquare_session_replay = isRecorded;
  render(<Text isPII>07700 900123</Text>);
  expect(JSON.stringify(screen.toJSON()).includes('"masked"')).toBe(isMasked);
});
