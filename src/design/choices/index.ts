export { ChipList } from './ChipList';
export { RadioList, type RadioOptionData } from './RadioList';
export { SegmentedControl } from './SegmentedControl';
export { TabStyles } from './SegmentTab';
export { Toggle } from './Toggle';
