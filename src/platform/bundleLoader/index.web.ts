// A browser runs the scripts of the address that it has opened.
export { bundleLoader } from './memory';
