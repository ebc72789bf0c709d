import type { ProductsCollection } from 'core/products';
import { elements } from 'helpers/analyticsKeys';

/**
 * What a tile opens: instructions in the app, the web page that the tile's button links to, or the
 * QR code of the Wi-Fi.
 */
export type Help = 'instructions' | 'webPage' | 'shareWifi';

export type DeviceTile = {
  /** The key of the tile's button, and of the content pod with the instructions. */
  key: string;
  analyticsElement: string;
  help: Help;
  fullWidthTile?: boolean;
};

/** Each tile is shown only to customers who have the product. */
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

/**
 * Returns the tiles for the customer's products. The instructions in the app are only for the
 * HubNova, so all tiles open web pages if the customer has a Ztr40.
 */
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
