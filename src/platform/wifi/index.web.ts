// Browsers cannot join a network. This simulates an iPhone if a build setting asks for it.
export { wifiManager } from './memory';
