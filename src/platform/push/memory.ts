import type { Push } from './port';

export const asked: string[] = [];

export const push: Push = {
  start: async () => {
    asked.push('start');
  },
  forgetCustomer: async () => {
    asked.push('forgetCustomer');
  },
};
