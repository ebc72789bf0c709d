export { Dropdown } from './Dropdown';
export type { DropdownChoice } from './DropdownItem';
