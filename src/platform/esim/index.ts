// Browsers cannot install an eSIM, nor can phones without the installer's kit. If a build setting
// asks for it, this module simulates a phone that can.
export { eSimInstaller } from './memory';
