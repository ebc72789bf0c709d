import { isRecord } from 'helpers/values';

type Tree = { [name: string]: Tree | string };

/** Reads `query[key][$in][0]=a` back into a tree. A list becomes a record of its positions. */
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

/** The filter travels in brackets, or as one JSON text. */
export function readFilter(params: URLSearchParams): unknown {
  const text = params.get('query');
  return text ? JSON.parse(text) : readBrackets(params, 'query');
}

export const readIncludes = (params: URLSearchParams) =>
  [...params].filter(([name]) => /^include\b/.test(name)).map(([, path]) => path);

/** Every field of the filter must hold: as equal, as one of `$in`, or by one filter of `$or`. */
export const matches = (fields: Record<string, unknown>, filter: unknown): boolean =>
  Object.entries(filter ?? {}).every(([name, wanted]) => {
    if (name === '$or') return Object.values(wanted).some((other) => matches(fields, other));
    const allowed = isRecord(wanted) ? Object.values(wanted.$in ?? []) : [wanted];
    // A field that is a list holds if one of its entries does.
    const held = name in fields ? [fields[name]].flat() : [];
    return held.some((value) => allowed.map(String).includes(String(value)));
  });
