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

describe('the tiles for connecting devices', () => {
  const heldBy = (id: string): CustomerPortfolioProduct[] =>
    createPersonas()
      .find(id)
      ?.me.portfolio?.products?.flatMap((product) => product ?? []) ?? [];
  const choose = (products?: CustomerPortfolioProduct[]) => {
    const { podKey, tiles } = chooseDeviceTiles(products && new ProductsCollection(products));
    return { podKey, help: tiles.map(({ key, help }) => `${key} ${help}`) };
  };

  test('are those for a HubNova if there are no products', () => {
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

  test('start with the customer’s TV products, in a fixed order', () => {
    expect(choose([...heldBy('amara'), ...heldBy('carys')]).help.slice(0, 3)).toEqual([
      '.orvoLumira instructions',
      '.orvoTallis instructions',
      '.orvoBrio webPage',
    ]);
  });

  test.each(['priya', 'niamh'])('all open web pages for the Ztr40 of %s', (id) => {
    const { podKey, help } = choose(heldBy(id));
    expect(podKey).toBe('corv.connectMoreDevices.ztr40.modal');
    expect(help).toContain('.phoneOrTablet webPage');
    expect(help.filter((tile) => !tile.endsWith('webPage'))).toEqual([]);
  });
});
