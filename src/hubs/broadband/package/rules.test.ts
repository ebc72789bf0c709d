import type { CustomerPortfolioProduct as Held } from 'core/gateway/schema';
import { Product, ProductContract, ProductsCollection } from 'core/products';
import { OrvoBroadbandProducts } from 'core/products/broadbandAndTalkProducts';
import {
  broadband,
  broadbandDevice,
  contract,
  rolling,
  speeds,
  talk,
} from '../../../../stand-in/personas/products';
import { describeContract } from './contract/describeContract';
import {
  broadbandEquipment,
  formatSections,
  sortBroadbandEquipment,
} from './equipment/equipmentEntries';
import { BB_DEFAULT_PRODUCT, getVariantKeys } from './productVariants';
import { getSpeedValues, isListed } from './speeds/sellingPoints';

describe('keys of the CMS descriptions', () => {
  const keysOf = (...held: Held[]) => Object.values(getVariantKeys(new ProductsCollection(held)));
  const line = (code: string, status: Held['status'] = 'ACTIVE') => broadband(code, '', { status });

  test.each<[string, Held[], string[]]>([
    [
      'one key for several codes',
      [line('ORVO_FIBRE_SOGEA_80_BROADBAND')],
      ['KOVA_BB_SUPERFAST_80', ''],
    ],
    [
      'a line that is not live yet',
      [line('ORVO_ROI_FTTH_BB_ULTRA', 'PREACTIVE')],
      ['KOVA_BB_ULTRAFAST_MAX', ''],
    ],
    ['an unknown line and plan', [line('BB_NEW'), talk('OT_NEW', '')], [BB_DEFAULT_PRODUCT, '']],
    [
      'a plan with the gateway’s code',
      [talk('OT_WEEKEND', '')],
      [BB_DEFAULT_PRODUCT, 'ST_WEEKEND'],
    ],
    ['a plan with the CMS code', [talk('ST_WEEKEND', '')], [BB_DEFAULT_PRODUCT, 'ST_WEEKEND']],
  ])('finds the content keys for %s', (_, held, keys) => expect(keysOf(...held)).toEqual(keys));

  test('every known broadband product has its own description', () => {
    const left = Object.values(OrvoBroadbandProducts).filter(
      (code) => keysOf(line(code))[0] === BB_DEFAULT_PRODUCT,
    );
    expect(left).toEqual([]);
  });
});

describe('a contract', () => {
  beforeAll(() => jest.useFakeTimers({ now: new Date('2026-01-04T12:00:00') }));
  afterAll(() => jest.useRealTimers());
  const endingIn = (days: number) => () => contract(12, days);

  test.each<[string, () => Held['contract'], string, string, string, number | undefined]>([
    ['with 90 days left', endingIn(90), 'inContract', '90', '4 April 2026', 75],
    ['with 89 days left', endingIn(89), 'withinRenewalWindow', '89', '3 April 2026', 75],
    ['that has ended', endingIn(-7), 'withinRenewalWindow', '0', '28 December 2025', 100],
    ['without an end date', () => ({ type: 'FIXED' }), 'inContract', '', '', undefined],
    ['on a rolling term', () => rolling, 'onRollingContract', '', '', undefined],
    ['that is missing', () => null, 'onRollingContract', '', '', undefined],
  ])('%s', (_, write, status, daysRemaining, contractEndDate, progress) => {
    const written = write();
    expect(describeContract(written && new ProductContract(written), false)).toMatchObject({
      sectionKey: `.contractStatus.${status}`,
      fieldData: { daysRemaining, contractEndDate },
      progress,
    });
  });

  test('in Ireland has a different shop button and is otherwise the same', () => {
    const british = describeContract(null, false);
    expect(describeContract(null, true)).toEqual({
      ...british,
      viewPackageKey: british.viewPackageKey.replace('contractStatus', 'contractStatusRoi'),
    });
  });
});

describe('speeds', () => {
  const withSpeeds = (lineSpeeds: Held['lineSpeeds']) => new Product({ lineSpeeds });
  const always = ['speed-est-upload-static', 'other-devices'];
  const quoting = [
    'speed-est-download',
    'speed-max-download-speed',
    'speed-est-upload',
    'speed-min-guarantee',
  ];

  test.each<[string, Held['lineSpeeds'], string[]]>([
    ['all are known', speeds([36, 67], [9, 18]), quoting],
    ['all are 0', speeds([0, 0], [0, 0]), ['speed-max-download-speed']],
    [
      'only the highest is known',
      { normallyAvailableDownloadSpeedUpper: 67000 },
      ['speed-max-download-speed'],
    ],
    ['none is known', null, []],
  ])('lists the right speeds when %s', (_, lineSpeeds, listed) => {
    const line = withSpeeds(lineSpeeds);
    const found = [...quoting, ...always, 'unheard-of'].filter((key) =>
      isListed(`ksp-${key}`, line),
    );
    expect(found).toEqual([...listed, ...always]);
  });

  test('leaves a placeholder empty if one of its speeds is missing', () => {
    const line = withSpeeds({
      normallyAvailableDownloadSpeedUpper: 67000,
      normallyAvailableUploadSpeedLower: 999,
      normallyAvailableUploadSpeedUpper: 18500,
    });
    expect(getSpeedValues(line)).toEqual({
      minGuaranteedSpeed: '',
      estimatedDownloadSpeed: '',
      estimatedUploadSpeed: '0 - 18 Mb/s',
      maxDownloadSpeed: '67 Mb/s',
    });
  });
});

test('lists hubs first and every pod, but no equipment that is ceased, unknown or without an image', () => {
  const { all } = new ProductsCollection([
    broadbandDevice('ORVO_WIFI_BOOSTER', ''),
    broadbandDevice('ORVO_BB_BOOSTER', ''),
    broadbandDevice('ORVO_WIFI_BOOSTER_ROI', ''),
    broadbandDevice('HUB_NOVA', '', { status: 'PREACTIVE' }),
    broadbandDevice('BB_MODEM_HUBMURRA_DELIVERED', '', { status: 'CEASED' }),
    broadbandDevice('A_CABLE', ''),
  ]);
  const items = formatSections(sortBroadbandEquipment(broadbandEquipment(all)), (key) => ({
    key,
    heading: key,
    media: key === 'wirelessBooster' ? [] : [{ key, asset: { url: `/${key}.png` } }],
  }));
  expect(items.map(({ title }) => title)).toEqual(['hubnova', 'amplePod', 'amplePod']);
});
