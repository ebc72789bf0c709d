import { KovaRemoteConfig } from 'config/remote';
import type { ProductsCollection } from 'core/products';

/** The Irish model of this hub counts only once it has been switched on remotely. */
export const areZtr40FeaturesEnabled = (products?: ProductsCollection) =>
  KovaRemoteConfig.FEATURE_FLAG_ENABLE_ROI_ZTR40
    ? products?.hasActiveZtr40
    : products?.hasActiveUkZtr40;
