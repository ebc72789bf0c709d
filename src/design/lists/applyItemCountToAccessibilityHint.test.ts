import { applyItemCountToAccessibilityHint } from './applyItemCountToAccessibilityHint';

class Sim {
  constructor(readonly number: string) {}
  get label() {
    return `SIM ${this.number}`;
  }
}

test('does not change a frozen item, and keeps the class of its copy', () => {
  const sims = [new Sim('1'), Object.freeze(new Sim('2'))];
  const [, copy] = sims.map(applyItemCountToAccessibilityHint);

  expect(copy).toBeInstanceOf(Sim);
  expect(copy).toMatchObject({ label: 'SIM 2', accessibilityHint: 'Item 2 of 2.' });
  expect(sims[1]).not.toHaveProperty('accessibilityHint');
});
