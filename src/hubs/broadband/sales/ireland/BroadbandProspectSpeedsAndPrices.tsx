import { PodText } from 'content/pod';
import { elements, sections } from 'helpers/analyticsKeys';
import { Block } from '../pieces/Block';
import { Packages } from '../pieces/Packages';
import { ShopButton } from '../pieces/ShopButton';
import { SpeedAndPriceCard } from './SpeedAndPriceCard';

export const BroadbandProspectSpeedsAndPrices = () => (
  <Block podKey=".packages" analyticsName={sections.broadbandSpeedTile}>
    <Packages Card={SpeedAndPriceCard} />
    <PodText component="body" type="body3" center testID="broadband-prospect-speeds-body-text" />
    <ShopButton analyticsElement={elements.seeBroadbandDealsCTA2} />
  </Block>
);
