export const EN_GB = 'en-GB';
export const EN_IE = 'en-IE';
export type Locale = typeof EN_GB | typeof EN_IE;
