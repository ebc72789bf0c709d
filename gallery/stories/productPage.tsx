import { DescriptionList } from 'design/descriptionList/DescriptionList';
import { BasketFull, Help, Info } from 'design/icons';
import { RailCarousel } from 'design/rail/RailCarousel';
import { Tag } from 'design/tag/Tag';
import { gradients } from 'design/theme';
import { View } from 'react-native';

const scene = (sky: string, land: string) => ({
  altText: 'Mountains under the moon',
  source: {
    uri: `data:image/svg+xml,${encodeURIComponent(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 90 90"><rect width="90" height="90" fill="${sky}"/><circle cx="58" cy="28" r="8" fill="#fff4d6"/><path d="M0 90 32 44l20 24 12-12 26 34z" fill="${land}"/></svg>`,
    )}`,
  },
});

const films = [
  { image: scene('#27408b', '#101c44'), heading: 'Above the Treeline', description: 'Tonight' },
  { image: scene('#f2a65a', '#772f1a'), heading: 'The High Places, from dawn until after dusk' },
  { image: scene('#8ecbff', '#2a9d8f') },
];

export const Tags = () => (
  <View style={{ gap: 8 }}>
    <Tag label="Coming soon" />
    <Tag label="In basket" variant="positive" icon={{ Icon: BasketFull, size: 16 }} />
    <Tag label="Trial for 7 days" variant="promotional" />
    <Tag label="Ends on 31/01/2027" variant="urgent" />
    <Tag label="Already yours" variant="positive" transparentBackground />
  </View>
);

export const Descriptions = () => (
  <DescriptionList
    heading="What’s included"
    descriptions={[
      { media: films[0]?.image, heading: '**Over 1,000 films**', subHeading: 'On six channels.' },
      { icon: Help, heading: 'Help at any hour' },
      { icon: Info, heading: 'No adverts', subHeading: 'Not before a film, and not during one.' },
    ]}
  />
);

export const UprightRailOnAGradient = () => (
  <RailCarousel
    heading="Showing this month"
    items={films}
    backgroundGradient={gradients.lumiraPrimaryGradient}
  />
);

export const FlatRailOnWhite = () => (
  <RailCarousel heading="Coming up" items={films} isPortraitLayout={false} testID="flat-rail" />
);
