export { BannerTile } from './BannerTile';
export { DetailListTile } from './DetailListTile';
export { Divider } from './Divider';
export { IconText } from './IconText';
export { InfoTile } from './InfoTile';
export { ProductSettingsTile } from './ProductSettingsTile';
export { SMALL_TILE_RESPONSIVE_FONT_SCALE, SmallTile } from './SmallTile';
export { UtilityTile } from './UtilityTile';
