import { isNotEmpty } from 'helpers/values';

export type PriceTexts = {
  price?: string;
  /** The previous price. If set, the label leaves out the prefix. */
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
  const current = prefix ? `${prefix} ${price}` : price;
  const amount = strikethroughPrice ? `Was ${strikethroughPrice}, now ${price}` : current;
  return [amount, ...[suffix, disclaimer].filter(isNotEmpty)].join(' ');
}
