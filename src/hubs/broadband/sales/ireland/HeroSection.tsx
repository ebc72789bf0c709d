import { PodButton } from 'content/buttons';
import { PodText } from 'content/pod';
import { fullWidth } from 'design/buttons';
import { elements, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { Block } from '../pieces/Block';
import { HeroHeading } from '../pieces/HeroHeading';

/** Renders the main offer. Its button opens the app link set in the CMS. */
export const HeroSection = () => (
  <Block
    podKey=".hero"
    analyticsName={sections.hero}
    marginTopSize="l"
    testID="broadband-prospect-uk-hero"
  >
    <HeroHeading />
    <View>
      <PodText component="body" type="display1" center />
      <PodText component="sub_heading" type="body2Medium" center />
    </View>
    <PodText component="disclaimer" type="body2" center />
    <PodButton
      ctaKey=".cta"
      analyticsElement={elements.seeBroadbandDeals}
      containerStyle={fullWidth}
    />
  </Block>
);
