import * as enumerations from './schema';

test('enum values are sorted, because some requests send all of them', () => {
  for (const members of Object.values(enumerations)) {
    const values: string[] = Object.values(members);
    expect(values).toEqual([...values].sort());
  }
});
