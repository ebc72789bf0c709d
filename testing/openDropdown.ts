import { fireEvent, screen, within } from '@testing-library/react-native';
import { View } from 'react-native';

/**
 * Opens a dropdown. Views have no position in tests, so this function also mocks the position at
 * which the dropdown appears.
 */
export function openDropdown(testID = 'dropdown', top = 0) {
  jest
    .mocked(View.prototype.measureInWindow)
    .mockImplementationOnce((tell) => tell(24, top, 300, 60));
  fireEvent.press(screen.getByTestId(`${testID}-pressable`));
}

export function pickInDropdown(text: string, testID?: string) {
  openDropdown(testID);
  fireEvent.press(within(screen.getByTestId('dropdown-picker-container')).getByText(text));
}
