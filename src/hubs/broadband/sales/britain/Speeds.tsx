import { PodText } from 'content/pod';
import { Section } from 'design/press';
import { elements, sections } from 'helpers/analyticsKeys';
import { Block } from '../pieces/Block';
import { Packages } from '../pieces/Packages';
import { ShopButton } from '../pieces/ShopButton';
import { SpeedCard } from './SpeedCard';

export const Speeds = () => (
  <Section name={sections.speedCard}>
    <Block podKey=".packages">
      <Packages Card={SpeedCard} />
    </Block>
    <Block podKey=".hero" marginTopSize="m">
      <ShopButton analyticsElement={elements.getOrvoBroadband} />
    </Block>
    <Block podKey=".terms" marginTopSize="s">
      <PodText
        component="sub_heading"
        type="body3"
        center
        testID="broadband-prospect-legal-terms"
      />
    </Block>
  </Section>
);
