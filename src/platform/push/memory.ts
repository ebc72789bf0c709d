import type { Push } from './port';

export const asked: string[] = [];

export const push: Push = {
  forgetCustomer: async () => {
    asked.push('forgetCustomer');
  },
};
