import local from '../../../environments/local.json';
import { type BuildSettings, withOrigin } from './port';

export const buildSettings: BuildSettings = withOrigin(local, 'http://stand-in.test');
