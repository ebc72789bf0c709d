import { pascalCase } from 'change-case-all';

const exceptions: Record<string, string> = {
  // `BillItemCategories` contains both "DTV" and "dtv", which would otherwise get the same name.
  DTV: 'DTV',
  MY_ORVO_APP: 'VeDezoZaz',
};

/** Returns the app's name for a value of the gateway's enumerations. */
export const nameEnumMember = (value: string) => exceptions[value] ?? pascalCase(value);
