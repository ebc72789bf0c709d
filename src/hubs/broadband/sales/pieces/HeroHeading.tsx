import { BrandHeading } from './Heading';

/** The main heading of the sales pages for both countries. */
export const HeroHeading = () => (
  <BrandHeading
    gradientStyle="broadbandPrimary"
    textType="heading2"
    bold
    testID="broadband-prospect-heading"
  />
);
