// Do not use the gesture library's text field: on Android, a finger that starts on it cannot scroll
// the page.
export { TextInput } from 'react-native';
