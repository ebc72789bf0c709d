// Until the service's own kit is installed, the recorder notes what it would get.
export { crashReports } from './memory';
