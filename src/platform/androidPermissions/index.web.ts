// Only called in a browser that simulates an Android phone.
export { androidPermissions } from './memory';
