export type { Package } from './PackageItem';
export { PackagePlayback } from './PackagePlayback';
