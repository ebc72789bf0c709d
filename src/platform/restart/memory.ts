import type { Restart } from './port';

export const restarts: Date[] = [];

export const restart: Restart = async () => {
  restarts.push(new Date());
};
