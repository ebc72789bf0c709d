import { divideShared } from './divideShared';
import { readModules } from './readModules';

const module = (id: number, size: number, ...needs: number[]) => ({
  id,
  code: 'x'.repeat(size),
  needs,
});

test('splits a script into its modules, and lists what each of them needs', () => {
  const lines = [
    '__d(function(g,r){return `two\nlines`},1,[2,null,3]);',
    '__d(function(g,r){},2,{"0":4,"1":5,"2":6,"paths":{"5":"/Late-1f.js"}});',
  ];

  expect(readModules([...lines, '//# debugId=1'].join('\n'))).toEqual([
    { id: 1, code: lines[0], needs: [2, 3] },
    { id: 2, code: lines[1], needs: [4, 6] },
  ]);
  expect(() => readModules('__d(function(){},"name");')).toThrow('in a new way');
});

test('each late script loads all that it needs, and nothing large that it does not need', () => {
  const [text, font, movement, gestures, form, rules] = [1, 2, 3, 4, 5, 6];
  const shared = [
    module(text, 5, font),
    module(font, 5, text),
    module(movement, 900),
    module(gestures, 200, movement),
    module(form, 10, text),
    module(rules, 100),
  ];
  const late = {
    tabs: [module(10, 1, text)],
    sheet: [module(11, 1, gestures, font)],
    story: [module(12, 1, gestures)],
    rename: [module(13, 1, form, rules)],
    password: [module(14, 1, form, rules)],
    search: [module(15, 1, form)],
  };

  const shares = divideShared(shared, late, { first: 'tabs', smallest: 50 });

  const sentTo = (name: string) =>
    shares
      .filter(({ users }) => users.has(name))
      .flatMap(({ modules }) => modules.map(({ id }) => id))
      .toSorted();
  expect(sentTo('tabs')).toEqual([text, font]);
  expect(sentTo('story')).toEqual([movement, gestures]);
  expect(sentTo('sheet')).toEqual([text, font, movement, gestures]);
  // The form is small, but it is not merged with the rules, because the search needs only the form.
  expect(sentTo('search')).toEqual([text, font, form]);
  // If the minimum size is 105, the rules are small too. They are then merged with the form,
  // because loading some unnecessary code is better than sending another request.
  expect(shares).toHaveLength(4);
  expect(divideShared(shared, late, { first: 'tabs', smallest: 105 })).toHaveLength(3);
});
