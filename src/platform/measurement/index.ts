// Without the kit, the recorder keeps its switch and measures nothing.
export { measurement } from './memory';
