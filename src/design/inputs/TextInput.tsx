/** The form of the platform's field that works inside views which can be dragged. */
export { TextInput } from 'react-native-gesture-handler';
