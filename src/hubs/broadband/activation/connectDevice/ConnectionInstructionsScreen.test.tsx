import { screen } from '@testing-library/react-native';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { ConnectionInstructionsScreen } from './ConnectionInstructionsScreen';

test.each([
  [undefined, ['wps', 'wifi', 'ethernet']],
  ['.computerOrLaptop', ['wifi', 'ethernet']],
  ['.homeDevices', ['wps', 'wifi']],
])('devices of the kind %s can connect by %j', async (variant, ways) => {
  renderHomeWifi(<ConnectionInstructionsScreen route={{ params: { variant } }} />);
  const buttons = await screen.findAllByTestId(/^\w+\.cta$/);
  expect(buttons.map(({ props }) => props.testID)).toEqual(ways.map((way) => `${way}.cta`));
});
