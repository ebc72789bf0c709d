// On Android, the gesture library's field takes each touch for itself, so a finger that starts on a
// field could not scroll the page. No view around a field can be dragged there.
export { TextInput } from 'react-native';
