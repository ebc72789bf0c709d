// A browser's own field works there too, and forms stay free of 1 MB of gestures and movements.
export { TextInput } from 'react-native';
