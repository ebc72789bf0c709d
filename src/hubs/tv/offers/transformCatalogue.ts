import { BasePackProducts, NETFLIX_SCIDS } from 'core/products/productLists';
import { elements, sections } from 'helpers/analyticsKeys';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { CarouselChips, getProductType } from 'shop/catalogue/chips';
import type { ProductContent } from 'shop/catalogue/useVendraProductContent';
import type { SectionTrackingData } from '../shared/sectionTiles';

const { ALL, PACKS, SET_UP, APPS_MARKETPLACE } = CarouselChips;

type CatalogueProduct = { reference?: string | null; owned?: boolean | null } | null;
type Content = Pick<ProductContent, 'reference'> &
  Partial<Pick<ProductContent, 'heading' | 'subHeading' | 'body' | 'thumbnail' | 'media'>>;

const isNetflix = ({ reference }: { reference: string }) => NETFLIX_SCIDS.includes(reference);
const isBasepackUpgrade = ({ reference }: OfferItem) => BasePackProducts.includes(reference);

function toOffer(content: Content, owned: boolean) {
  const { reference, heading = '', subHeading = '', body = '', thumbnail, media } = content;
  const title = heading.trim();
  return {
    reference,
    owned,
    title,
    body: body.trim(),
    logo: { uri: thumbnail?.url },
    image: { uri: media?.asset?.url },
    accessibilityLabel: `Offer on ${title} - ${subHeading.trim()}`,
    type: getProductType(reference),
    analyticsElement: isNetflix(content)
      ? elements.genericNetflixOfferTile
      : `${toAnalyticsElement(title)}-offer-tile`,
  };
}

export type OfferItem = ReturnType<typeof toOffer>;

const removeDuplicates = (offers: OfferItem[]) =>
  offers.filter((offer) => offer === offers.find(({ reference }) => reference === offer.reference));

/** Returns the carousel's filters. Returns none if there is only one kind of offer. */
function setUpChipsFilter(offers: OfferItem[]) {
  const kinds = [PACKS, SET_UP, APPS_MARKETPLACE].filter((kind) =>
    offers.some(({ type }) => type === kind),
  );
  return kinds.length < 2 ? [] : [ALL, ...kinds].map((label) => ({ label }));
}

/** Sorts the products on sale into the sections of the hub. Leaves out products without content. */
export function transformCatalogue(
  products: readonly CatalogueProduct[] | null | undefined,
  contents: readonly Content[] | undefined,
  { sellsApps }: { sellsApps: boolean },
) {
  const offers = (products ?? [])
    .flatMap((product) => {
      const content = contents?.find(({ reference }) => reference === product?.reference);
      return content ? toOffer(content, !!product?.owned) : [];
    })
    .filter(({ type }) => sellsApps || type !== APPS_MARKETPLACE);

  return {
    netflixCardData: offers.find(isNetflix),
    basepackUpgradeData: offers.find(isBasepackUpgrade),
    offersCarouselData: removeDuplicates(
      offers.filter((it) => !isNetflix(it) && !isBasepackUpgrade(it)),
    ),
    filteredChips: setUpChipsFilter(offers),
  };
}

const reportedKinds = [
  [PACKS, sections.pickedOutForYouPacks],
  [SET_UP, sections.pickedOutForYouSetUp],
  [APPS_MARKETPLACE, sections.pickedOutForYouAppsMarketplace],
] as const;

/**
 * Lists the offers for the hub report. The first two sections are reported even if they are not
 * shown.
 */
export const listOfferSections = ({
  netflixCardData,
  offersCarouselData,
}: ReturnType<typeof transformCatalogue>): SectionTrackingData[] => [
  {
    sectionName: sections.moveToLumiraTile,
    trackingData: [{ analyticsElement: elements.orvoLumiraTile }],
  },
  {
    sectionName: sections.manageNetflix,
    trackingData: [{ analyticsElement: netflixCardData?.analyticsElement ?? '' }],
  },
  ...reportedKinds.map(([kind, sectionName]) => ({
    sectionName,
    trackingData: offersCarouselData.filter(({ type }) => type === kind),
  })),
];
