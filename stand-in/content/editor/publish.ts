import type { CollectionName } from '../collections';

/** The country for which something is being written. */
export type Edition = {
  isIrish: boolean;
  /** `local('£12', '€14')` */
  local<Value>(british: Value, irish: Value): Value;
};

export const editions = {
  'en-gb': { isIrish: false, local: (british) => british },
  'en-ie': { isIrish: true, local: (_, irish) => irish },
} satisfies Record<string, Edition>;

export type Locale = keyof typeof editions;

/** Written once for both countries, or as a function that is asked for each. */
export type Written<Content> = Content | ((edition: Edition) => Content);

export type Item = { collection: CollectionName; fields: object };

/** What a file of the library exports, for the service to find. */
export class Publication {
  constructor(readonly itemsFor: (edition: Edition) => Item[]) {}
}

export const read = <Content extends object>(written: Written<Content>, edition: Edition) =>
  typeof written === 'function' ? written(edition) : written;

/** One resource or a list of them, with the fields that the service sends. */
export const publish = <Fields extends object>(
  collection: CollectionName,
  written: Written<Fields | readonly Fields[]>,
) =>
  new Publication((edition) =>
    [read<object>(written, edition)].flat().map((fields) => ({ collection, fields })),
  );
