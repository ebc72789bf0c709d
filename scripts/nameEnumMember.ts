import { pascalCase } from 'change-case-all';

const exceptions: Record<string, string> = {
  // `BillItemCategories` holds both "DTV" and "dtv".
  DTV: 'DTV',
  MY_ORVO_APP: 'VeDezoZaz',
};

/** The name under which the app reads a value of the gateway's enumerations. */
export const nameEnumMember = (value: string) => exceptions[value] ?? pascalCase(value);
