import MaskedView from '@react-native-masked-view/masked-view';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { GradientMarkdown } from 'design/markdown';
import { AccessibilityInfo } from 'react-native';
import { GradientText } from './GradientText';

const heading = { text: 'Scan to install', gradientStyle: 'orvoPrimaryGradient' } as const;
const countMasks = () => screen.UNSAFE_queryAllByType(MaskedView).length;

test.each([
  ['text', GradientText],
  ['markdown', GradientMarkdown],
])('%s has no gradient while high contrast text is on', async (_, Gradient) => {
  jest.mocked(AccessibilityInfo.isHighTextContrastEnabled).mockResolvedValue(true);
  const listen = jest.mocked(AccessibilityInfo.addEventListener).mockClear();
  render(<Gradient {...heading} />);
  await waitFor(() => expect(countMasks()).toBe(0));

  // The next heading never has one.
  render(<Gradient {...heading} />);
  expect(countMasks()).toBe(0);
  expect(await screen.findByText(heading.text)).toBeVisible();

  const [event, report] = listen.mock.lastCall as unknown as [string, (isOn: boolean) => void];
  expect(event).toBe('highTextContrastChanged');
  act(() => report(false));
  expect(countMasks()).toBe(1);
});
