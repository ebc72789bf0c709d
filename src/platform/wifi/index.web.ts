// Browsers cannot join a network. If a build setting asks for it, this module simulates an iPhone.
export { wifiManager } from './memory';
