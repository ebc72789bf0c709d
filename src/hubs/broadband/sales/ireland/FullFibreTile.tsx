import { broadbandProspect } from 'config/copy/broadband';
import { PodImage } from 'content/media';
import { PodText } from 'content/pod';
import { elements, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { Block } from '../pieces/Block';
import { PodBrandText } from '../pieces/Heading';
import { ShopButton } from '../pieces/ShopButton';

export const FullFibreTile = () => (
  <Block podKey=".fullFibre" analyticsName={sections.fullFibreTile}>
    <PodImage mediaIndex={0} resizeMode="contain" aspectRatio={7 / 3} />
    <View accessible accessibilityRole="header" aria-level={2}>
      <PodBrandText textType="body1Medium" testID="full-fibre-tile-heading" />
      <PodBrandText component="sub_heading" textType="body1Medium" testID="full-fibre" />
    </View>
    <PodText component="body" type="body2" center />
    <ShopButton
      page={{ title: broadbandProspect.moreAboutFullFibre, testID: 'full-fibre-webview' }}
      analyticsElement={elements.fullFibreCTA}
      testID="full-fibre-tile"
    />
  </Block>
);
