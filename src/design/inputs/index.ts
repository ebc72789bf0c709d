export { asciiField } from './asciiField';
export { ErrorMessage } from './ErrorMessage';
export { OutlinedTextInput } from './OutlinedTextInput';
export { ValidationText } from './ValidationText';
