export { PromoCard, type PromoCardProps } from './PromoCard';
export { PromoCarousel, type PromoItem } from './PromoCarousel';
