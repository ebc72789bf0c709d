// Browsers hold no eSIM, and nor do phones without the installer's kit, unless one is played.
export { eSimInstaller } from './memory';
