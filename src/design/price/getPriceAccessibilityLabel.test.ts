import { getPriceAccessibilityLabel, type PriceTexts } from './getPriceAccessibilityLabel';

test.each<[PriceTexts, string]>([
  [{ price: '£20', prefix: 'From', suffix: 'a month' }, 'From £20 a month'],
  [
    { price: '£20', strikethroughPrice: '£25', prefix: 'From', suffix: 'a month' },
    'Was £25, now £20 a month',
  ],
  [{ price: '£20', strikethroughPrice: '', prefix: 'From' }, 'From £20'],
  [
    { price: '£20', strikethroughPrice: '£25', disclaimer: 'Ends soon' },
    'Was £25, now £20 Ends soon',
  ],
  [{ price: '', suffix: 'a month' }, ' a month'],
])('screen readers read %j as "%s"', (texts, label) => {
  expect(getPriceAccessibilityLabel(texts)).toBe(label);
});
