export { applyItemCountToAccessibilityHint } from './applyItemCountToAccessibilityHint';
export { BasicCarousel, type CarouselItem } from './BasicCarousel';
export { CarouselHeader, CarouselType } from './CarouselHeader';
export { CheckBox } from './CheckBox';
export { ShowAll } from './ShowAll';
export { SimpleList } from './SimpleList';
export type { ListItem } from './SimpleListItem';
export { useCarouselTileWidth } from './useCarouselTileWidth';
export { useTileWidthForSnapInterval } from './useTileWidthForSnapInterval';
