import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'design/text';
import { AccessibilityInfo } from 'react-native';
import { renderInSection } from 'testing/renderInSection';
import { ExpandingCard } from '.';

test('toggles when its first row or its content is pressed', async () => {
  const moveFocus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  const onChanged = jest.fn();
  const { reported } = renderInSection(
    <ExpandingCard title="Price" state="expanded" onChanged={onChanged} analyticsElement="price">
      <Text>It stays the same</Text>
    </ExpandingCard>,
  );
  const header = screen.getByRole('button', { name: 'Price', expanded: true });

  fireEvent.press(screen.getByText('It stays the same'));
  expect(screen.queryByText('It stays the same')).not.toBeOnTheScreen();
  expect(header).toBeCollapsed();
  await waitFor(() => expect(moveFocus).toHaveBeenCalledTimes(1));

  fireEvent.press(header);
  expect(screen.getByText('It stays the same')).toBeOnTheScreen();
  expect(onChanged.mock.calls).toEqual([[false], [true]]);
  expect(reported).toEqual(['price-expanded', 'price-collapsed']);
});
