// No browser can join a network, but it can be told to play an iPhone.
export { wifiManager } from './memory';
