/** Unlike React Native's own text field, this one works inside draggable views. */
export { TextInput } from 'react-native-gesture-handler';
