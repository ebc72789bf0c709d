import { PodText } from 'content/pod';
import { elements, sections } from 'helpers/analyticsKeys';
import { Block } from '../pieces/Block';
import { HeroHeading } from '../pieces/HeroHeading';
import { ShopButton } from '../pieces/ShopButton';

export const Hero = () => (
  <Block podKey=".hero" analyticsName={sections.hero} marginTopSize="l">
    <HeroHeading />
    <PodText
      component="sub_heading"
      type="screenSubHeading"
      center
      testID="broadband-prospect-sub-heading"
    />
    <ShopButton analyticsElement={elements.getOrvoBroadband} />
  </Block>
);
