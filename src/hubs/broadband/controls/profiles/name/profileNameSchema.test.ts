import { findErrors } from 'design/forms/findErrors';
import { Groups } from 'hubs/broadband/network/model';
import { profileNameSchema } from './profileNameSchema';

const profiles = new Groups([
  { reference: 'kids', name: 'Kids' },
  { reference: 'sam', name: 'Sam ' },
]);
const invalid = 'Invalid character entered';
const unavailable = ' is unavailable to use. Please choose an alternative profile name';

function judge(profileName: string, own?: string) {
  const schema = profileNameSchema('empty', 'taken', profiles, profiles.findProfileBy(own));
  return findErrors(schema, { profileName }).profileName;
}

test.each([
  ['', 'empty'],
  ['   ', 'empty'],
  ['kids', 'taken'],
  ['KIDS ', 'taken'],
  [' guest', `guest${unavailable}`],
  ['invité', `invité${unavailable}`],
  ['Guest 2', undefined],
  ['Zoë', invalid],
  ['Mum/Dad', invalid],
  ['Mum\\Dad', invalid],
  ['"Mum"', invalid],
  [` ${'a'.repeat(20)} `, undefined],
  ['a'.repeat(21), 'Your profile name cannot be more than 20 characters'],
  ['é'.repeat(21), invalid],
])('the name "%s" for a new profile gives the message: %s', (name, message) => {
  expect(judge(name)).toBe(message);
});

test.each([
  ['may keep its name', 'kids', 'Kids', undefined],
  ['may keep a name that was saved with a trailing space', 'sam', 'Sam ', undefined],
  ['may not change only the case of its name', 'kids', 'KIDS', 'taken'],
  ['may not use the name of another profile', 'kids', 'Sam', 'taken'],
])('an edited profile %s', (_, own, name, message) => {
  expect(judge(name, own)).toBe(message);
});
