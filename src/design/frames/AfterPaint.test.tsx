import { render, screen } from '@testing-library/react-native';
import { SplashContext } from 'design/splash/SplashContext';
import { Text } from 'react-native';
import { AfterPaint } from './AfterPaint';

test.each([
  ['a press opens the screen', false, []],
  ['the app starts', true, ['visible']],
])('when %s, renders at once: %j, %j', async (_, isSplashShown, atOnce) => {
  render(
    <SplashContext value={isSplashShown}>
      <AfterPaint>
        <Text>visible</Text>
      </AfterPaint>
      <AfterPaint isBelowFold>
        <Text>below</Text>
      </AfterPaint>
    </SplashContext>,
  );
  const listTexts = () => screen.queryAllByText(/./).map(({ props }) => props.children);
  expect(listTexts()).toEqual(atOnce);
  await screen.findByText('below');
  expect(listTexts()).toEqual(['visible', 'below']);
});
