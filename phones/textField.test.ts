import { TextInput } from 'design/inputs/TextInput';
import * as native from 'react-native';

test('on Android, a finger that starts on a text field can scroll the page', () => {
  const isOwnField = Object.is(TextInput, native.TextInput);
  expect(isOwnField).toBe(native.Platform.OS === 'android');
});
