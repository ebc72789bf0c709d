import { readdirSync, readFileSync } from 'node:fs';

const folder = 'src/core/operations';

/** Returns the documents of all operations, for example "query UserLocale { … }". */
export const readOperations = () =>
  readdirSync(folder, { encoding: 'utf8', recursive: true })
    .filter((file) => file.endsWith('.graphql'))
    .flatMap((file) => readFileSync(`${folder}/${file}`, 'utf8').split(/^(?=query |mutation )/m));
