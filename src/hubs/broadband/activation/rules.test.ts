import type { CustomerPortfolioProduct } from 'core/gateway/schema';
import { ProductsCollection } from 'core/products';
import { createPersonas } from '../../../../stand-in/personas';
import { chooseDeviceTiles } from './connectDevice/chooseDeviceTiles';
import { type ActivationFacts, decideActivationStage } from './waiting/decideActivationStage';

const waiting: ActivationFacts = {
  isHubReady: false,
  isReplacement: false,
  hasActivationTimedOut: false,
  isCorvaneAccountActivated: false,
};

test.each<[Partial<ActivationFacts>, string]>([
  [{ isReplacement: true }, 'activating'],
  [{ isCorvaneAccountActivated: true }, 'activating'],
  [{ hasActivationTimedOut: true }, 'neverSeen'],
  [{ hasActivationTimedOut: true, isCorvaneAccountActivated: true }, 'oldFirmware'],
  [{ isHubReady: true }, 'activated'],
  [{ isHubReady: true, isReplacement: true }, 'replaced'],
])('a hub with %j is %s', (facts, stage) => {
  expect(decideActivationStage({ ...waiting, ...facts })).toBe(stage);
});

describe('the tiles of devices to connect', () => {
  const heldBy = (id: string): CustomerPortfolioProduct[] =>
    createPersonas()
      .find(id)
      ?.me.portfolio?.products?.flatMap((product) => product ?? []) ?? [];
  const choose = (products?: CustomerPortfolioProduct[]) => {
    const { podKey, tiles } = chooseDeviceTiles(products && new ProductsCollection(products));
    return { podKey, help: tiles.map(({ key, help }) => `${key} ${help}`) };
  };

  test('without products they are those of a HubNova', () => {
    expect(choose()).toEqual({
      podKey: 'corv.connectMoreDevices.modal',
      help: [
        '.phoneOrTablet shareWifi',
        '.computerOrLaptop instructions',
        '.tvOrConsoles instructions',
        '.homeDevices instructions',
      ],
    });
  });

  test('the televisions that are held come first, in their own order', () => {
    expect(choose([...heldBy('amara'), ...heldBy('carys')]).help.slice(0, 3)).toEqual([
      '.orvoLumira instructions',
      '.orvoTallis instructions',
      '.orvoBrio webPage',
    ]);
  });

  test.each(['priya', 'niamh'])('with the Ztr40 of %s each opens a web page', (id) => {
    const { podKey, help } = choose(heldBy(id));
    expect(podKey).toBe('corv.connectMoreDevices.ztr40.modal');
    expect(help).toContain('.phoneOrTablet webPage');
    expect(help.filter((tile) => !tile.endsWith('webPage'))).toEqual([]);
  });
});
