import { KovaRemoteConfig } from 'config/remote';
import type { ProductsCollection } from 'core/products';

/**
 * True if the customer has a ZTR40 hub. The Irish model only counts if a remote setting enables it.
 */
export const areZtr40FeaturesEnabled = (products?: ProductsCollection) =>
  KovaRemoteConfig.FEATURE_FLAG_ENABLE_ROI_ZTR40
    ? products?.hasActiveZtr40
    : products?.hasActiveUkZtr40;
