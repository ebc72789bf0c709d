// Without the kit, the recorder stores whether measuring is switched on, but measures nothing.
export { measurement } from './memory';
