export { HardwareDetails } from './HardwareDetails';
export { HelpLink, HelpTile } from './HelpLink';
export { ListWrapper } from './ListWrapper';
export { ModalForm } from './ModalForm';
export { SectionDivider } from './SectionDivider';
export { StatusHeader } from './StatusHeader';
export { WifiPackUpgradeTile } from './WifiPackUpgradeTile';
