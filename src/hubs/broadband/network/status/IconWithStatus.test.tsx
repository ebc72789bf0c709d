import { render, screen } from '@testing-library/react-native';
import { FontScaleContext, palette } from 'design/theme';
import { Profile, type Status } from '../model';
import { IconWithStatus } from '.';

const profileStatus = (type: 'PAUSED' | 'DOWNTIME' | 'NONE') =>
  new Profile({ pause: { type } }).dotStatus;

test.each<[Status | undefined, string]>([
  [profileStatus('PAUSED'), palette.grey40],
  [profileStatus('DOWNTIME'), palette.white],
  ['prioritised-online', palette.bbPrimary],
  ['prioritised-offline', palette.grey40],
])('the status %s has a dot in %s', (status, backgroundColor) => {
  render(<IconWithStatus status={status} />);
  expect(screen.getByTestId('status-dot')).toHaveStyle({ backgroundColor });
});

test('a profile that is neither paused nor in downtime has no dot', () => {
  render(<IconWithStatus status={profileStatus('NONE')} />);
  expect(screen.queryByTestId('status-dot')).not.toBeOnTheScreen();
});

test.each([
  [false, 28],
  [true, 56],
])('with large text and isScalable %s, the status dot is %i wide', (isScalable, width) => {
  render(
    <FontScaleContext value={2}>
      <IconWithStatus status="online" isScalable={isScalable} />
    </FontScaleContext>,
  );
  expect(screen.getByTestId('status-dot')).toHaveStyle({ width });
});
