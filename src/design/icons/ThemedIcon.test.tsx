import { render } from '@testing-library/react-native';
import { FontScaleContext } from 'design/theme';
import { ThemedIcon } from './ThemedIcon';

test.each([
  ['grows with the text by a fifth at most', 2, false, 28.8],
  ['grows without a limit if it is scalable', 2, true, 48],
  ['shrinks with the text', 0.85, false, 20.4],
])('an icon %s', (_, fontScale, isScalable, size) => {
  const Icon = jest.fn(() => null);
  render(
    <FontScaleContext value={fontScale}>
      <ThemedIcon Icon={Icon} size={24} isScalable={isScalable} />
    </FontScaleContext>,
  );
  expect(Icon).toHaveBeenCalledWith({ size: expect.closeTo(size), color: '#4D4D4D' }, undefined);
});
