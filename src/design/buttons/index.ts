export { Button, type ButtonProps, type ButtonType } from './Button';
export { ButtonWithIcon } from './ButtonWithIcon';
export { fullWidth } from './fullWidth';
export { IconCTA } from './IconCTA';
