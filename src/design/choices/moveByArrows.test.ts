import type { KeyboardEvent } from 'react';
import { moveByArrows } from './moveByArrows.web';

test('arrow keys select the next or previous option, and wrap around', () => {
  let focused = 'One';
  const chosen: string[] = [];
  const options = ['One', 'Two', 'Three'].map((name) => ({
    matches: () => name === focused,
    focus() {
      focused = name;
    },
    scrollIntoView() {},
    click: () => chosen.push(name),
  }));
  const group = { querySelectorAll: () => options };

  for (const key of ['ArrowDown', 'Tab', 'ArrowRight', 'ArrowDown', 'ArrowUp']) {
    const event = { key, currentTarget: group, preventDefault() {} };
    moveByArrows.onKeyDown(event as unknown as KeyboardEvent<HTMLElement>);
  }

  expect(chosen).toEqual(['Two', 'Three', 'One', 'Three']);
});
