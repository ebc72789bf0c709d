export { PodButton } from './PodButton';
export { SectionButton } from './SectionButton';
