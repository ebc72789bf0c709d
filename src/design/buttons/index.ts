export { Button, type ButtonProps, type ButtonType } from './Button';
export { ButtonWithIcon } from './ButtonWithIcon';
export { IconCTA } from './IconCTA';
