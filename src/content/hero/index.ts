export { Hero } from './Hero';
export { useHeroData } from './useHeroData';
