export { Customer } from './Customer';
export { isUnknown, Portfolio } from './Portfolio';
export * from './profile';
export * from './selectors';
