import { screen } from '@testing-library/react-native';
import { buildSettings } from 'platform/buildSettings';
import { renderInApp } from 'testing/renderInApp';
import { AccountNavigator } from './AccountNavigator';

const settings = { ...buildSettings };
afterEach(() => void Object.assign(buildSettings, settings));

test.each([
  [{}, 4],
  [{ FEATURE_DEBUG_ENABLED: 'false' }, 0],
  [{ KOVA_BUILD_ENV: 'production' }, 0],
])('a build with %j has %i rows for developers', async (build, count) => {
  Object.assign(buildSettings, build);
  renderInApp(<AccountNavigator />);
  await screen.findByText('Not Amara? Sign out');
  expect(screen.queryAllByTestId(/^debug|^experimentation/)).toHaveLength(count);
});
