import { HeroCarousel } from 'content/heroSlides/HeroCarousel';
import { HeroSlide } from 'content/heroSlides/HeroSlide';
import { TextLink } from 'design/buttons/TextLink';
import { Carousel } from 'design/carousel';
import { Info } from 'design/icons';
import { CachedImage } from 'design/images';
import { useTileWidthForSnapInterval } from 'design/lists';
import { PromoCard, PromoCarousel } from 'design/promo';
import { Asset } from 'expo-asset';
import { noop } from 'helpers/values';
import { View } from 'react-native';
import { MarketingCarousel } from 'shop/offers/marketing/MarketingCarousel';
import { ProductCard } from 'shop/recommendation/card/ProductCard';
import { ProductRecommendationPricing } from 'shop/recommendation/card/ProductRecommendationPricing';
import reef from '../../stand-in/pictures/files/reef.webp';
import space from '../../stand-in/pictures/files/space.webp';
import spaceFilm from '../../stand-in/pictures/files/spaceFilm.mp4';
import stadium from '../../stand-in/pictures/files/stadium.webp';

const addressOf = (file: number) => Asset.fromModule(file).uri;
const upToTheEdges = { marginHorizontal: -24 };

const shows = [
  { title: 'Reef Diaries', subtitle: 'Twelve months on one reef', uri: addressOf(reef) },
  { title: 'Far Orbit', subtitle: 'Series two has landed', uri: addressOf(space) },
  { title: 'Saturday Kick-Off', subtitle: 'Every goal as it goes in', uri: addressOf(stadium) },
];

export const Pages = () => (
  <View style={upToTheEdges}>
    <Carousel
      data={shows}
      renderItem={({ item }) => <CachedImage aspectRatio={2} source={item} />}
    />
  </View>
);

/** Only the first slide can be pressed. */
export const HeroSlides = () => (
  <View style={upToTheEdges}>
    <HeroCarousel
      isLoading={false}
      slides={shows.map(({ title, subtitle, uri }, index) => ({
        heading: title,
        body: subtitle,
        imageUrl: uri,
        priceDetails: {
          prefix: 'From',
          price: '£10',
          suffix: 'a month',
          disclaimer: 'Terms apply',
        },
        ctaText: 'Find out more',
        ctaLink: index === 0 ? 'https://www.orvo.example/watch' : undefined,
      }))}
    />
  </View>
);

export const HeroSlideWithVideo = () => (
  <View style={upToTheEdges}>
    <HeroSlide
      heading="Far Orbit"
      body="Series two has **landed**."
      videoUrl={addressOf(spaceFilm)}
      posterImage={{ source: { uri: addressOf(space) } }}
      ctaText="Watch now"
      onPress={noop}
    />
  </View>
);

export const PromoCardsWithChips = () => (
  <PromoCarousel
    header="Suggested for you"
    items={shows.map(({ uri, ...show }) => ({ ...show, imageSrc: uri, onPress: noop }))}
    filters={[{ label: 'All' }, { label: 'Deals' }, { label: 'New' }]}
    filterOnPress={noop}
    peekWidth={40}
    tileWidth={useTileWidthForSnapInterval()}
  />
);

export const SmallPromoCardWithoutPicture = () => (
  <PromoCard
    title="Two cinema tickets"
    descriptiveText="Yours every month"
    gradient="vipGoldGradient"
    smallCard
  />
);

export const MarketingTiles = () => (
  <MarketingCarousel
    header="More for you"
    items={shows.map(({ uri, ...show }) => ({
      ...show,
      image: { uri },
      blurhash: 'LEHV6nWB2yk8pyo0adR*.7kCMdnj',
    }))}
    tileWidth={useTileWidthForSnapInterval()}
  />
);

const pricing = {
  formattedPrice: '£22',
  formattedUndiscountedPrice: '£27',
  suffix: 'a month',
  contractDisclaimer: '18 months',
  oneOff: { formattedPrice: '£10', suffix: 'set-up' },
};

export const RecommendedProducts = () => (
  <View style={upToTheEdges}>
    {[addressOf(stadium), ''].map((imageUrl) => (
      <ProductCard
        key={imageUrl}
        imageUrl={imageUrl}
        highlightTitle="Save £90"
        headerTitle="Orvo Sports"
        headerLink={{ text: 'See what’s on', path: '/watch', onPress: noop }}
        details={'- Over 200 live matches\n- Every goal in **Ultra HD**'}
        pricingComponent={<ProductRecommendationPricing pricing={pricing} />}
        button={{ text: 'Add Orvo Sports', onPress: noop }}
        legalInfo="Then £27 a month."
        testID="product"
      />
    ))}
  </View>
);

export const TextLinks = () => (
  <View>
    <TextLink />
    <TextLink text="Back to all packs" iconPosition="left" />
    <TextLink text="How this works" icon={Info} />
  </View>
);
