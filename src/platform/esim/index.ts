// Browsers hold no eSIM, and until their own installer is there, nor do phones, unless one is played.
export { eSimInstaller } from './memory';
