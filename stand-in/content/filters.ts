import { isRecord } from 'helpers/values';

type Tree = { [name: string]: Tree | string };

/**
 * Parses `query[key][$in][0]=a` into a tree. A list becomes an object whose keys are the indexes.
 */
function readBrackets(params: URLSearchParams, root: string) {
  const tree: Tree = Object.create(null);
  for (const [name, value] of params) {
    if (!name.startsWith(`${root}[`)) continue;
    const path = name.slice(root.length + 1, -1).split('][');
    const leaf = path.pop() ?? '';
    const branch = path.reduce((holder, step) => {
      const held = holder[step];
      holder[step] = typeof held === 'object' ? held : Object.create(null);
      return holder[step] as Tree;
    }, tree);
    branch[leaf] = value;
  }
  return tree;
}

/** Parses the filter of a request, which is sent either in bracket notation or as JSON. */
export function readFilter(params: URLSearchParams): unknown {
  const text = params.get('query');
  return text ? JSON.parse(text) : readBrackets(params, 'query');
}

export const readIncludes = (params: URLSearchParams) =>
  [...params].filter(([name]) => /^include\b/.test(name)).map(([, path]) => path);

/**
 * True if every field in the filter matches. A field can match a single value or one of the values
 * in `$in`. With `$or`, one of several filters has to match.
 */
export const matches = (fields: Record<string, unknown>, filter: unknown): boolean =>
  Object.entries(filter ?? {}).every(([name, wanted]) => {
    if (name === '$or') return Object.values(wanted).some((other) => matches(fields, other));
    const allowed = isRecord(wanted) ? Object.values(wanted.$in ?? []) : [wanted];
    // A list matches if one of its items does.
    const held = name in fields ? [fields[name]].flat() : [];
    return held.some((value) => allowed.map(String).includes(String(value)));
  });
