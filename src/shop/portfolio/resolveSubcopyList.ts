import type { ProductVariant } from 'content/queries';
import { ProductCardState } from 'core/products/cardStates';
import { formatDate } from 'helpers/format';
import { interpolate } from 'helpers/templates';

/** A line beneath a product's name. That of its status has the key "default". */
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

const toDay = (date?: string | null) =>
  date && !Number.isNaN(Date.parse(date)) ? formatDate(date, 'dd/MM/yyyy') : undefined;

/** Fills what editors have written for the status. Nothing if they have left that status out. */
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
      ? lines.map((held) => (held.key === 'default' ? line : held))
      : lines.concat(line);
  }, statusLine);
}
