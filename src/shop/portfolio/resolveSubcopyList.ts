import type { ProductVariant } from 'content/queries';
import { ProductCardState } from 'core/products/cardStates';
import { formatDay } from 'helpers/format';
import { interpolate } from 'helpers/templates';

/**
 * A line below a product's name. The line with the key "default" describes the product's status.
 */
export type SubcopyLine = { text: string; key?: string };

type Values = {
  status: string;
  deviceColour?: string | null;
  quantity?: number;
  viewingEndDate?: string | null;
  contractEndDate?: string | null;
  offerEndDate?: string | null;
  creditAgreement?: { finalRepaymentDate?: string | null } | null;
};

const toDay = (date?: string | null) => formatDay(date, 'dd/MM/yyyy');

/** Returns the lines for a product's status. Undefined if the content has none for that status. */
export function resolveSubcopyList(
  lineItems: ProductVariant['portfolioLineItems'],
  { status, deviceColour, quantity, creditAgreement, ...dates }: Values,
) {
  if (lineItems.length === 0) return [];
  const item = lineItems.find((line) => line.status === status);
  if (!item) return;

  const placeholders = {
    viewingEndDate: toDay(dates.viewingEndDate),
    ccaEndDate: toDay(creditAgreement?.finalRepaymentDate),
    offerEndDate: toDay(dates.offerEndDate),
    contractEndDate: toDay(dates.contractEndDate),
    quantity,
  };
  const fill = (template?: string) => interpolate(template, placeholders).trim();
  const replacesStatus = (key?: string) =>
    (key === 'contract' && placeholders.contractEndDate) ||
    (key === 'offer' && placeholders.offerEndDate);

  const colour =
    deviceColour && status !== ProductCardState.PENDING_CANCEL ? `${deviceColour}, ` : '';
  const statusLine = item.subcopy ? [{ key: 'default', text: fill(colour + item.subcopy) }] : [];

  return item.additionalSubcopy.reduce<SubcopyLine[]>((lines, { key, text }) => {
    const line = { key, text: fill(text) };
    return replacesStatus(key)
      ? lines.map((existing) => (existing.key === 'default' ? line : existing))
      : lines.concat(line);
  }, statusLine);
}
