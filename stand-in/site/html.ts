import type { Persona } from '../personas/persona';

/** Markup in which all values are escaped. It is rendered for the customer who opens the page. */
export class Html {
  constructor(readonly writeFor: (customer?: Persona) => string) {}
}

type Part =
  | Html
  | string
  | number
  | false
  | null
  | undefined
  | readonly Part[]
  | ((customer?: Persona) => Html);

function write(part: Part, customer?: Persona): string {
  if (part instanceof Html) return part.writeFor(customer);
  if (typeof part === 'function') return write(part(customer), customer);
  if (Array.isArray(part)) return part.map((piece) => write(piece, customer)).join('');
  if (!part && part !== 0) return '';
  return String(part).replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

/** Escapes all values in a template, except those that are markup themselves. */
export const html = (pieces: TemplateStringsArray, ...parts: Part[]) =>
  new Html((customer) =>
    pieces.map((piece, index) => piece + write(parts[index], customer)).join(''),
  );
