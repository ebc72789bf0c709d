import { arrangeButtons } from './arrangeButtons';

const cta = ['Learn more', 'Compare', 'Buy now'].map((text) => ({ key: text, text }));

test.each([
  [false, ['link learn-more-orvo-lumira', 'primary compare', 'primary buy-now']],
  [true, ['primary buy-now', 'link compare-orvo-lumira', 'link learn-more-orvo-lumira']],
])('arranges the buttons (in a column: %s)', (isColumn, buttons) => {
  const arranged = arrangeButtons({ key: 'lumira', heading: 'Orvo Lumira', cta }, isColumn);
  expect(arranged.map((it) => `${it.type} ${it.analyticsElement}`)).toEqual(buttons);
});
