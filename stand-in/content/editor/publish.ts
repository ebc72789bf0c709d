import type { CollectionName } from '../collections';

/** The country that content is written for. */
export type Edition = {
  isIrish: boolean;
  /** Returns the value for the edition's country: `local('£12', '€14')`. */
  local<Value>(british: Value, irish: Value): Value;
};

export const editions = {
  'en-gb': { isIrish: false, local: (british) => british },
  'en-ie': { isIrish: true, local: (_, irish) => irish },
} satisfies Record<string, Edition>;

export type Locale = keyof typeof editions;

/** Content that is the same in both countries, or a function that returns it for each. */
export type Written<Content> = Content | ((edition: Edition) => Content);

export type Item = { collection: CollectionName; fields: object };

/** The service publishes every export of the library that is an instance of this class. */
export class Publication {
  constructor(readonly itemsFor: (edition: Edition) => Item[]) {}
}

export const read = <Content extends object>(written: Written<Content>, edition: Edition) =>
  typeof written === 'function' ? written(edition) : written;

/** Publishes one resource or a list of them, with the fields that the service sends. */
export const publish = <Fields extends object>(
  collection: CollectionName,
  written: Written<Fields | readonly Fields[]>,
) =>
  new Publication((edition) =>
    [read<object>(written, edition)].flat().map((fields) => ({ collection, fields })),
  );
