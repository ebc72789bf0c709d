export type PriceTexts = {
  price?: string;
  /** The former price. While there is one, the prefix is left out. */
  strikethroughPrice?: string;
  prefix?: string;
  suffix?: string;
  disclaimer?: string;
};

export function getPriceAccessibilityLabel({
  price = '',
  strikethroughPrice,
  prefix,
  suffix,
  disclaimer,
}: PriceTexts) {
  const amount = strikethroughPrice
    ? [`Was ${strikethroughPrice}, now ${price}`]
    : [...(prefix ? [prefix] : []), price];
  return [...amount, ...[suffix, disclaimer].filter(Boolean)].join(' ');
}
