import type { StackScreenProps } from '@react-navigation/stack';
import { ScreenWithHeroImage } from 'design/frames';
import { CachedImage } from 'design/images';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { ScreenRegistry } from 'helpers/screens';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { CustomerOffersDestinationSummary } from './CustomerOffersDestinationSummary';
import { type CustomerOffersDestinationParams, getAspectRatio } from './offerDetails';

type Props = StackScreenProps<Record<string, CustomerOffersDestinationParams>>;

const { analyticsKey } = ScreenRegistry.CUSTOMER_CONTENT_OFFERS_DESTINATION_SCREEN;

/** Shows one offer. All its content comes from the route params. */
export function CustomerOffersDestinationScreen({ route }: Props) {
  const { image, imageDimensions, ...offer } = route.params;
  useTrackedScreen(formatStringForAdobeAnalytics(`${analyticsKey}-new-${offer.title}`));

  return (
    <ScreenWithHeroImage
      goBack
      hero={
        <CachedImage
          aspectRatio={getAspectRatio(imageDimensions)}
          source={image}
          testID="customer-offers-destination-hero"
        />
      }
      testID="customer-offers-destination-screen"
      title={offer.title}
    >
      <CustomerOffersDestinationSummary {...offer} />
    </ScreenWithHeroImage>
  );
}
