export { CmsButton, type CmsButtonProps } from './CmsButton';
export { PodButton } from './PodButton';
export { SectionButton } from './SectionButton';
export type { WiredLink, Wiring } from './wiring';
