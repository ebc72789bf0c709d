import { ZELT_SCIDS } from 'core/products/tvProducts';
import type { Locale } from 'helpers/locales';

export function hasZeltEntryPack(
  isZeltCustomer: boolean | undefined,
  items: readonly { reference?: string | null }[],
  locale: Locale,
) {
  const entryPack: string | undefined = ZELT_SCIDS[locale]?.ZELT_ENTRY_PACK;
  return !!isZeltCustomer && !!entryPack && items.some(({ reference }) => reference === entryPack);
}
