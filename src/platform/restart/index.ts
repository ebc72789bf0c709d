import { reloadAppAsync } from 'expo';
import type { Restart } from './port';

export const restart: Restart = () => reloadAppAsync();
