// Only a browser that plays Android is ever asked.
export { androidPermissions } from './memory';
