export { OutlinedTextInput } from './OutlinedTextInput';
export { ValidationText } from './ValidationText';
