// Browsers cannot install an eSIM, nor can phones without the installer's kit. This simulates one
// if a build setting asks for it.
export { eSimInstaller } from './memory';
