export { HardwareDetails } from './HardwareDetails';
export { ListWrapper } from './ListWrapper';
export { ModalForm } from './ModalForm';
export { SectionDivider } from './SectionDivider';
export { StatusHeader } from './StatusHeader';
export { WifiPackUpgradeTile } from './WifiPackUpgradeTile';
