import { applyItemCountToAccessibilityHint } from './applyItemCountToAccessibilityHint';

class Sim {
  constructor(readonly number: string) {}
  get label() {
    return `SIM ${this.number}`;
  }
}

test('an item that is frozen stays as it is, and its copy keeps its class', () => {
  const sims = [new Sim('1'), Object.freeze(new Sim('2'))];
  const [, copy] = sims.map(applyItemCountToAccessibilityHint);

  expect(copy).toBeInstanceOf(Sim);
  expect(copy).toMatchObject({ label: 'SIM 2', accessibilityHint: 'Item 2 of 2.' });
  expect(sims[1]).not.toHaveProperty('accessibilityHint');
});
