import type { ProductsCollection } from 'core/products';
import { elements } from 'helpers/analyticsKeys';

/** Where a tile leads: to steps in the app, to its button's web page, or to the code to scan. */
export type Help = 'instructions' | 'webPage' | 'shareWifi';

export type DeviceTile = {
  /** Of its button, and of the pod that holds its instructions. */
  key: string;
  analyticsElement: string;
  help: Help;
  fullWidthTile?: boolean;
};

/** For those who hold them. */
const tvTiles = {
  lumira: { key: '.orvoLumira', analyticsElement: elements.orvoLumira, help: 'instructions' },
  tallis: { key: '.orvoTallis', analyticsElement: elements.orvoTallis, help: 'instructions' },
  orvoBrio: { key: '.orvoBrio', analyticsElement: elements.orvoBrio, help: 'webPage' },
} as const;

const deviceTiles: DeviceTile[] = [
  { key: '.phoneOrTablet', analyticsElement: elements.phoneOrTablet, help: 'shareWifi' },
  { key: '.computerOrLaptop', analyticsElement: elements.computerOrLaptop, help: 'instructions' },
  { key: '.tvOrConsoles', analyticsElement: elements.tvOrConsoles, help: 'instructions' },
  { key: '.homeDevices', analyticsElement: elements.homeDevices, help: 'instructions' },
];

/** The instructions in the app are written for the HubNova. A Ztr40 has web pages for everything. */
export function chooseDeviceTiles(products?: ProductsCollection) {
  const tiles = (['lumira', 'tallis', 'orvoBrio'] as const)
    .filter((kind) => products?.[kind])
    .map((kind): DeviceTile => ({ ...tvTiles[kind], fullWidthTile: true }))
    .concat(deviceTiles);

  if (!products?.activeHub?.isZtr40) return { podKey: 'corv.connectMoreDevices.modal', tiles };
  return {
    podKey: 'corv.connectMoreDevices.ztr40.modal',
    tiles: tiles.map((tile): DeviceTile => ({ ...tile, help: 'webPage' })),
  };
}
