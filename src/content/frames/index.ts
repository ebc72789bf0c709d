export { CmsModal, type CmsModalProps } from './CmsModal';
export { CmsScreenWithHeader } from './CmsScreenWithHeader';
export { CmsScreenWithHero } from './CmsScreenWithHero';
