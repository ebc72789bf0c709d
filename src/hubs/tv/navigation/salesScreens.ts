// Bundled together, because each of these screens leads to the next.
export { TVScreenProspectHardware } from '../prospect/hardware/TVScreenProspectHardware';
export { OrvoEntertainmentScreen } from '../prospect/offer/OrvoEntertainmentScreen';
export { TVProspectOrvoAndNetflix } from '../prospect/offer/TVProspectOrvoAndNetflix';
export { TVContentPack } from '../prospect/packs/TVContentPack';
export { TVProspectHeroContent } from '../prospect/shows/TVProspectHeroContent';
export { TVTrendingNowContent } from '../prospect/shows/TVTrendingNowContent';
