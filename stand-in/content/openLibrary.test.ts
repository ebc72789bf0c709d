import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openLibrary } from './openLibrary';

let complaints: jest.SpyInstance;
beforeEach(() => {
  complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => complaints.mockRestore());

test('logs a file with an error, and still serves the others', () => {
  const folder = mkdtempSync(join(tmpdir(), 'library-'));
  const editor = JSON.stringify(join(__dirname, 'editor'));
  const write = (name: string, draft: string) =>
    writeFileSync(
      join(folder, `${name}.ts`),
      `exports.it = require(${editor}).page('${name}', ${draft});`,
    );
  write('broken', 'nothing');
  write('brokenWhenAsked', '() => nothing');
  write('sound', '{ pods: {} }');

  const items = openLibrary(folder)('en-gb');
  rmSync(folder, { recursive: true });

  expect(items).toMatchObject([{ fields: { key: 'sound' } }]);
  expect(complaints).toHaveBeenCalledTimes(2);
});

test.each(['en-gb', 'en-ie'] as const)(
  'the %s library has no errors or duplicate keys',
  (locale) => {
    const items = openLibrary(join(__dirname, 'library'))(locale);
    // Several pages can contain the same pod, but its content must be identical.
    const distinct = new Map(items.map((item) => [JSON.stringify(item), item]));
    const names = [...distinct.values()].flatMap(({ collection, fields }) =>
      'key' in fields ? [`${collection} ${fields.key}`] : [],
    );

    expect(complaints).not.toHaveBeenCalled();
    expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
  },
);
