import * as enumerations from './schema';

test('the values of an enumeration come in order, as some requests send them all', () => {
  for (const members of Object.values(enumerations)) {
    const values: string[] = Object.values(members);
    expect(values).toEqual([...values].sort());
  }
});
