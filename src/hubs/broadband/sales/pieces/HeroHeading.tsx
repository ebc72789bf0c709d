import { BrandHeading } from './Heading';

/** The first words of both countries' pages. */
export const HeroHeading = () => (
  <BrandHeading
    gradientStyle="broadbandPrimary"
    textType="heading2"
    bold
    testID="broadband-prospect-heading"
  />
);
