import type { Persona } from './persona';

/** Whether the customer has a product whose code contains this one. */
export const holds = ({ me }: Persona, code: string) =>
  !!me.portfolio?.products?.some(({ reference }) => reference?.includes(code));
