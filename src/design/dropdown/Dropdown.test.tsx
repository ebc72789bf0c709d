import { fireEvent, render, screen } from '@testing-library/react-native';
import { getScreenHeight } from 'design/theme';
import { noop } from 'helpers/values';
import { openDropdown, pickInDropdown } from 'testing/openDropdown';
import { renderInSection } from 'testing/renderInSection';
import { Dropdown } from '.';

const items = [{ text: 'TCP' }, { text: 'UDP', analyticsElement: 'udp' }];
const field = () => screen.getByTestId('dropdown-pressable');
const list = () => screen.queryByTestId('dropdown-picker-container');

test('reports and shows each selection, even a repeated one, but closing selects nothing', () => {
  const onPress = jest.fn();
  const { reported } = renderInSection(
    <Dropdown label="Protocol" items={items} onPress={onPress} />,
  );
  expect(screen.queryByText('Protocol')).toBeNull();

  openDropdown();
  fireEvent.press(screen.getByRole('button', { name: 'Select an item', selected: true }));
  fireEvent.press(screen.getByLabelText('Close dropdown'));
  expect(onPress).not.toHaveBeenCalled();

  pickInDropdown('UDP');
  pickInDropdown('UDP');
  expect(onPress.mock.calls).toEqual(Array(2).fill([{ index: 1, item: items[1] }]));
  expect(list()).toBeNull();
  expect(screen.getByText('Protocol')).toBeVisible();
  expect(field()).toHaveTextContent(/UDP/);
  expect(reported.slice(0, 4)).toEqual(['dropdown-picker', 'close', 'dropdown-picker', 'udp']);
});

test('shows the item at a changed initial index, or the placeholder if there is no such item', () => {
  const withChoice = (index: number) => (
    <Dropdown items={items} initialValue={index} onPress={noop} />
  );
  render(withChoice(0));
  expect(field()).toHaveTextContent('TCP');
  screen.rerender(withChoice(1));
  expect(field()).toHaveTextContent('UDP');
  screen.rerender(withChoice(-1));
  expect(field()).toHaveTextContent('Select an item');
});

test.each([
  ['at the very top', 0, 8],
  ['in the lowest third', 0.9 * getScreenHeight(), (2 * getScreenHeight()) / 3],
])('the list of a field %s opens within the window', (_, fieldTop, top) => {
  render(<Dropdown items={items} onPress={noop} />);
  openDropdown('dropdown', fieldTop);
  expect(list()).toHaveStyle({ top, left: 16, width: 300, maxHeight: getScreenHeight() / 3 });
});
