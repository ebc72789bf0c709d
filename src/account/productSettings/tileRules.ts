import type { Customer } from 'core/customer';

export type TileFacts = {
  /** True if the home Wi-Fi platform manages the customer's hub, and the hub is ready. */
  hasWorkingHub: boolean;
  areZtr40FeaturesEnabled: boolean;
  isTalkBastelActive: boolean;
  isUKCustomer: boolean;
};

const rules: Partial<Record<string, (facts: TileFacts) => boolean>> = {
  'zuviz3.productsetting.bbt.orvoamplehub': (facts) =>
    facts.hasWorkingHub && !facts.areZtr40FeaturesEnabled,
  'zuviz3.productsetting.bbt.orvovelocorplus': (facts) =>
    facts.hasWorkingHub && facts.areZtr40FeaturesEnabled,
  'zuviz3.productsetting.bbt.talkbastel.active': (facts) => facts.isTalkBastelActive,
  'zuviz3.productsetting.bbt.talkbastel.preactive': (facts) => !facts.isTalkBastelActive,
  'zuviz3.productsetting.bbt.broadbandbastel': (facts) => facts.isUKCustomer,
};

/** Tiles without a rule are shown to everyone. */
export const isTileShown = (key: string, facts: TileFacts) => rules[key]?.(facts) ?? true;

/** Returns whether nuisance calls are screened. */
export const isTalkBastelActive = ({ portfolio }: Customer) =>
  /\b(ORVO_TALKBASTEL_CALLING_FEATURE|LR_VOIP_TALKBASTEL_GBR)=ACTIVE\b/.test(
    portfolio.products.status,
  );
