export { usePodContext, usePodSection } from './contexts';
export { Pod, type PodProps } from './Pod';
export { PodSection } from './PodSection';
export { PodSections } from './PodSections';
export { PodText } from './PodText';
export type { PodHelpers } from './podHelpers';
export { SectionText } from './SectionText';
export { TickList } from './TickList';
export { usePodText } from './usePodText';
