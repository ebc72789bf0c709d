export { BasicCarousel, type CarouselItem } from './BasicCarousel';
export { CarouselHeader, CarouselType } from './CarouselHeader';
export { CheckBox } from './CheckBox';
export { rowsInOrder } from './rowsInOrder';
export { ShowAll } from './ShowAll';
export { SimpleList } from './SimpleList';
export { useCarouselTileWidth } from './useCarouselTileWidth';
export { useTileWidthForSnapInterval } from './useTileWidthForSnapInterval';
